import { useEffect, useEffectEvent } from 'react';
import type { ScreenProps } from '@/navigation/routes';
import { device } from '@/platform/device';
import { os } from '@/platform/os';
import { claim } from '@/session/identity';
import { isMirelUser, logoutUser, setUserInitialUrl } from '@/session/user';
import { LoadingView } from '@/session/user-provider';
import { loadNamespaces, t } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { getConfig, store } from '@/store';
import {
  type Facts,
  followMigration,
  type Step,
  stepForClaim,
  stepWithoutClaim,
} from './next-step';

const isCurrentMember = () => isMirelUser(store.getState());

function readFacts(): Facts {
  const state = store.getState();
  const alias = os === 'ios' ? 'miniOSVersion' : 'minAndroidVersion';
  return {
    isMirelUser: isCurrentMember(),
    osName: os === 'ios' ? 'iOS' : 'Android',
    osVersion: device.facts.systemVersion,
    minOSVersion: Number(getConfig(alias)(state)) || 0,
  };
}

/** Members of the older platform can no longer use the app, only sign in as somebody else. */
async function showOlderPlatformNotice() {
  let isLeaving = false;
  await loadNamespaces('code_cross');
  const text = (name: string) => t(`feedback.generic_error.${name}`, { ns: 'code_cross' });
  NavigationService.reset({
    name: 'Feedback',
    params: {
      type: 'attention',
      title: text('title'),
      description: text('message'),
      buttonLabel: text('try_again'),
      onButtonPress() {
        if (!isLeaving) store.dispatch(logoutUser('legacyUsersFallback'));
        isLeaving = true;
      },
      trackEvent: { name: 'PVLegacyUsersFallback' },
    },
  });
}

async function go(step: Step) {
  if (step.name === 'OlderPlatform') await showOlderPlatformNotice();
  else NavigationService.reset(step);
}

/** Keeps a link that was opened before the sign-in, like one that a member opens. */
function holdKeptLink() {
  const { deeplinkUrl, initialUrl } = store.getState().user;
  if (deeplinkUrl && !initialUrl) store.dispatch(setUserInitialUrl(deeplinkUrl));
}

/** Tries to follow the kept link. Some links may be followed over a claim. */
async function offerHeldLink() {
  const { initialUrl } = store.getState().user;
  if (initialUrl) await NavigationService.openLink(initialUrl);
}

/**
 * Checks after each login and start whether the member has a claim to settle before using the app.
 */
function Claim({ route }: ScreenProps<'Claim'>) {
  const { origin = '', skipFeedback = false } = route.params ?? {};

  const leave = useEffectEvent(async (isShown: () => boolean) => {
    if (origin === 'login') {
      holdKeptLink();
      await offerHeldLink();
    }
    const claimData = !skipFeedback && (await claim.handleCheckRestrictionClaim({ origin }));
    if (claimData) {
      if (await followMigration(claimData, isCurrentMember)) return;
      if (!isShown()) return;
      await go(stepForClaim(claimData));
      await offerHeldLink();
      return;
    }
    if (!isShown()) return;
    await go(stepWithoutClaim(readFacts()));
  });

  useEffect(() => {
    let isThere = true;
    leave(() => isThere);
    return () => {
      isThere = false;
    };
  }, []);

  return <LoadingView />;
}

export default Claim;
