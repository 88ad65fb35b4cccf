/*
 * Runs a survey in up to three steps: a yes or no, a snackbar that offers to say more, and a sheet
 * for a text. Each step sends its own event with the partner and search id. The first answer also
 * sets a stored mark, which keeps the question from coming back at a later mount.
 */
import { useState } from 'react';
import { icons } from '@/design-system/assets';
import { useTranslation } from '@/shell/i18n';
import { useAppDispatch } from '@/store';
import {
  getSimilarPartnerStorage,
  setSimilarHasRespondedToSurveyStorage,
} from '../../state/similar-partner-memory';
import { hideSnackbar, showSnackbar } from '../../state/small-slices';
import { KEY_VALUES_FEEDBACK, TRACK_EVENT } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';

export type Answer = 'yes' | 'no';

/** Asks whether the explanation was helpful. The answer is sent only as an event. */
export function useFeedback({ partnerId, searchId }: { partnerId?: string; searchId?: string }) {
  const { t } = useTranslation('explore_ux');
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();
  // Read once, at mount. The mark stored after an answer doesn't change this value, so within the
  // same mount it is the answer state that hides the question.
  const [hadAnswered] = useState(() => getSimilarPartnerStorage()?.hasRespondedToSurvey);
  const [answer, setAnswer] = useState<Answer>();
  const [isSheetVisible, setSheetVisible] = useState(false);

  function track(name: string, said: { message?: string; value?: Answer }) {
    const args = { origin: KEY_VALUES_FEEDBACK.SIMILAR_PARTNERS, partnerId, searchId, ...said };
    trackEvent({ name, args, removeDefaultArgs: 'ALL' });
  }

  function handleOpenModalFeedback(value: Answer) {
    dispatch(hideSnackbar());
    setSheetVisible(true);
    track(TRACK_EVENT.FEEDBACK_LLM_SNACKBAR, { value });
  }

  function handleOpenSnackbar(value: Answer) {
    setAnswer(value);
    track(TRACK_EVENT.FEEDBACK_LLM, { value });
    dispatch(
      showSnackbar({
        message: t('similar_partners.snackbar_message'),
        actionLabel: t('similar_partners.snackbar_button'),
        icon: icons.CheckedFull,
        // The value is passed on, since answer in this closure is still the one from before
        // setAnswer.
        onAction: () => handleOpenModalFeedback(value),
      }),
    );
    setSimilarHasRespondedToSurveyStorage();
  }

  function handleSubmitModalFeedback(message: string) {
    setSheetVisible(false);
    // By now a later render has put the choice into answer, so the text is sent along with the yes
    // or no it belongs to.
    track(TRACK_EVENT.FEEDBACK_LLM_MODAL, { message, value: answer });
    const thanks = t('similar_partners.snackbar_feedback_message');
    dispatch(showSnackbar({ message: thanks, icon: icons.CheckedFull }));
  }

  return {
    isAsking: !hadAnswered && !answer,
    isSheetVisible,
    // Closing sends no event, and the yes or no stays recorded.
    closeSheet: () => setSheetVisible(false),
    handleOpenSnackbar,
    handleSubmitModalFeedback,
  };
}
