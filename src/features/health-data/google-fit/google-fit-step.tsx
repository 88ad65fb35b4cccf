/*
 * Draws one step of connecting Google Fit, for either the download or the sign-in. The screen key
 * selects the translation keys, the event names and the icon for an external link. The step
 * reports its own page view, while presses and closing are passed to the parent, which can report
 * them through getEvents.
 */
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { ChallengeMetric, PictureAndWords } from '@/components/challenge';
import { useScreenTrace } from '@/components/hooks';
import { icons } from '@/design-system/assets';
import { Button, Icon, Text } from '@/design-system/kit';
import { SmartWatch } from '@/resources/illustrations';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';

type ScreenKey = 'download_google_fit' | 'login_google_fit';

/**
 * Returns translation keys, not texts. Points in the sign-in step give
 * 'challenge_page.login_google_fit.points.title', and any other metric, undefined included, gives
 * the same key without 'points'.
 */
export function getTranslations(metric: string | undefined, screen: ScreenKey) {
  const base = `challenge_page.${screen}`;
  return {
    title: metric === ChallengeMetric.POINTS ? `${base}.points.title` : `${base}.title`,
    description: `${base}.description`,
    button: `${base}.action.${screen === 'download_google_fit' ? 'download' : 'done'}`,
  };
}

export function getEvents(screen: ScreenKey) {
  const params = {
    journey: 'stickiness',
    step: 'challenges',
    feature: 'health_data',
    screen,
    label: 'health_data',
  };
  // Returns a function, so that building the events sends nothing until one of them is called.
  const tracker = (name: string) => () => trackEvent(name, params);
  return {
    pageView: tracker(`PV_${screen}`),
    press: tracker(screen === 'download_google_fit' ? screen : `${screen}_done`),
    close: tracker('close_button'),
  };
}

interface Props {
  screen: ScreenKey;
  metric: string | undefined;
  trace: string;
  testID: string;
  onPress: () => void;
  onClose: () => void;
}

export function GoogleFitStep({ screen, metric, trace, testID, onPress, onClose }: Props) {
  const { t } = useTranslation('challenge');
  const onLayout = useScreenTrace(trace);
  // 22% of the window's height, at most 200: a height of 800 gives 176, and 1000 would give 220
  // and is capped.
  const size = Math.min(200, useWindowDimensions().height * 0.22);
  const { title, description, button } = getTranslations(metric, screen);
  // Sent after mounting and again only if the screen key changes, not on every render.
  useEffect(() => {
    getEvents(screen).pageView();
  }, [screen]);

  return (
    <PictureAndWords
      {...{ testID, onLayout, onClose }}
      picture={<SmartWatch width={size} height={size} aria-hidden />}
      title={t(title)}
      description={t(description)}
    >
      <Button full onPress={onPress}>
        <Text.Body1 bold color="white">
          {t(button)}
        </Text.Body1>
        {screen === 'download_google_fit' && <Icon as={icons.ExternalLink} fill="white" />}
      </Button>
    </PictureAndWords>
  );
}
