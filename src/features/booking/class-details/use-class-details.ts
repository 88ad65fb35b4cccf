/*
 * Loads the details of a class through one of two queries, chosen by a config flag, and brings
 * both answers into one shape. When loading ends without details, the failure screen takes its
 * texts from the first source that has them: the error answer, then the request error's
 * extensions, then the general feedback for the error.
 */
import { feedbackErrorType, translateFeedback, useFailedScreen } from '@/components/feedback';
import { useCorrectTranslation } from '@/components/texts';
import type { ScreenProps } from '@/navigation/routes';
import { firstErrorExtensions, useQuery } from '@/session/graphql';
import { fieldsOf, textOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { openExplore } from '@/shell/navigation-service';
import { useConfig } from '@/store';
import { ClassDetailsDocument as LegacyClassDetailsDocument } from './documents.bff.generated';
import { ClassDetailsDocument } from './documents.generated';

export function useClassDetails({ route: { params } }: ScreenProps<'ClassDetails'>) {
  const isFrontdoor = Boolean(useConfig('enjoymentFtdClassDetails'));
  const { t } = useTranslation('code_cross');
  const { translate } = useCorrectTranslation('class_page', isFrontdoor);

  // The route carries the class id as text, while both queries declare it as an `Int`.
  const asking = {
    variables: { classId: Number.parseInt(params.classId, 10), partnerId: params.partnerId },
    notifyOnNetworkStatusChange: true,
  };
  // Both hooks run on every render to keep React's hook order, and the opposite `skip` values let
  // just one of them send a request.
  const older = useQuery(LegacyClassDetailsDocument, { ...asking, skip: isFrontdoor });
  const newer = useQuery(ClassDetailsDocument, { ...asking, skip: !isFrontdoor });
  const query = isFrontdoor ? newer : older;
  const { data, error, loading } = query;
  const answer = data?.classDetails;
  const details = answer?.__typename === 'ClassDetails' ? answer : undefined;

  useFailedScreen(!loading && !details, query, ({ controls, leave }) => {
    const refusal = (title = '', description = '', buttonLabel = '') => ({
      title,
      description,
      buttonLabel,
      // Whatever the label says, the button of a refusal leaves this screen for explore.
      onButtonPress: () => leave(() => openExplore({})),
    });
    if (answer?.__typename === 'ClassError') {
      return refusal(translate(answer.title), translate(answer.subtitle), translate(answer.action));
    }
    // The code is read here as an object with texts, not as a word. Title and button must both
    // have text, since a refusal without them would be an empty screen; the message may be
    // missing.
    const { title, message, button } = fieldsOf(firstErrorExtensions(error)?.code);
    if (textOf(title) && textOf(button))
      return refusal(textOf(title), textOf(message), textOf(button));
    const content = feedbackErrorType({
      error,
      onButtonPress: controls.onButtonPress,
      onClosePress: controls.onClose,
    });
    return translateFeedback(t, content);
  });

  // `translate` passes plain strings through, so the title comes out as words from either query.
  return {
    loading,
    details: details && {
      description: details.description,
      preparationTitle: translate(details.howToPrepare?.sessionTitle),
      preparation: details.howToPrepare?.description,
    },
  };
}
