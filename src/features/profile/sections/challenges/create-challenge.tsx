/*
 * Offers the way into challenge creation in two forms, a promotional banner and a plain link under
 * a list. Both go through createChallenge, which reports the press, starts the trace and then
 * navigates, so they differ only in looks, in the type they report and in how they send their page
 * view.
 */
import { Box, Button, Divider } from '@/design-system/kit';
import {
  CREATE_CHALLENGE_TRACES,
  challengeListEvents,
  challengeListTranslations,
  seeAllSelectedEventParams,
} from '@/features/challenges';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { trackGiven } from '@/shell/reporting';
import { ChallengeBannerPicture } from '../../shared/drawings';
import { PromoBanner } from '../../shared/promo-banner';
import { usePageView } from '../../tracking';

/**
 * The keys after the spread win over shared ones of the same name. The type is 'banner' here;
 * createChallenge passes the type of the control that was pressed as a second argument.
 */
const params = {
  ...seeAllSelectedEventParams,
  feature: 'create_challenge',
  section: 'eligible_challenges',
  type: 'banner',
};

const createChallengeBannerEvents = {
  pageview: { name: 'PV_profile_create_challenge', params },
  clickstream: { name: 'create_challenge_selected', params },
};

function createChallenge(type: 'banner' | 'button') {
  trackGiven(createChallengeBannerEvents.clickstream, { type });
  PerformanceTraces.startTracing(CREATE_CHALLENGE_TRACES.CREATE_CHALLENGE_SCREEN);
  NavigationService.navigate({ name: 'CreateChallenge' });
}

export function CreateChallengeBanner() {
  const { t } = useTranslation('profile');
  usePageView(createChallengeBannerEvents.pageview);
  return (
    <PromoBanner
      testID="create-challenge-banner"
      background={<ChallengeBannerPicture />}
      textWidth="70%"
      tag={t('section.challenge_list.banner.new')}
      title={t('section.challenge_list.banner.title')}
      action={t(challengeListTranslations.action.label.key)}
      onPress={() => createChallenge('banner')}
    />
  );
}

/**
 * The page view hangs on onLayout, so it is sent once the container has been measured, and again
 * if its layout changes later.
 */
export function CreateChallengeLink() {
  const { t } = useTranslation('profile');
  return (
    <>
      <Divider mb="large" />
      <Box
        testID="createChallengeCTAContainer"
        alignItems="center"
        onLayout={() => trackGiven(challengeListEvents.pageview)}
      >
        <Button.Link full onPress={() => createChallenge('button')}>
          {t(challengeListTranslations.action.label.key)}
        </Button.Link>
      </Box>
    </>
  );
}
