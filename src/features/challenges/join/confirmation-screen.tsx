/*
 * Shows the confirmation after a join, with a picture fitted to the window and a text chosen by
 * the challenge's status and metric. What varies in the text comes from the route params, so
 * nothing is loaded here, and both the close control and the button go back.
 */
import { useWindowDimensions } from 'react-native';
import {
  asChallengeScreen,
  BOLD_MARK,
  boldValue,
  MarkedText,
  PictureAndWords,
} from '@/components/challenge';
import { useScreenTrace } from '@/components/hooks';
import { Button } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { HiFive } from '@/resources/illustrations';
import { JOIN_CHALLENGE_CONFIRMATION_TRACES } from '@/shell/constants';
import { useTranslation } from '@/shell/i18n';
import { ChallengeStatusValues } from '../vocabulary';

function JoinChallengeConfirmation({
  route,
  navigation,
}: ScreenProps<'JoinChallengeConfirmation'>) {
  const { shortStartDate, metric, status } = route.params;
  const { t } = useTranslation('challenge');
  const onLayout = useScreenTrace(JOIN_CHALLENGE_CONFIRMATION_TRACES.JOIN_CHALLENGE_CONFIRMATION);
  // Takes 32% of the window height, but at most 245: a height of 600 gives 192, while 800 would
  // give 256 and is held at 245.
  const size = Math.min(245, useWindowDimensions().height * 0.32);
  const base = 'challenge_page.join_challenge_confirmation';
  // Any status other than `AVAILABLE`, including a missing one, gets the text for a challenge that
  // has not started.
  const phase = status === ChallengeStatusValues.AVAILABLE ? 'started' : 'not_started';
  const close = () => navigation.goBack();

  // The metric is part of the translation key, so a new metric needs a description for both
  // phases. The translation receives `BOLD_MARK` where the date belongs, and the date itself goes
  // to `MarkedText` separately.
  return (
    <PictureAndWords
      testID="mainBox"
      background="sand"
      onLayout={onLayout}
      onClose={close}
      picture={<HiFive width={size} height={size} aria-hidden />}
      title={t(`${base}.title`)}
      description={
        <MarkedText color="text.secondary" linkTexts={boldValue(shortStartDate)}>
          {t(`${base}.description.${phase}.${metric}`, { startDate: BOLD_MARK })}
        </MarkedText>
      }
    >
      <Button full onPress={close}>
        {t(`${base}.action.ok`)}
      </Button>
    </PictureAndWords>
  );
}

export default asChallengeScreen(JoinChallengeConfirmation);
