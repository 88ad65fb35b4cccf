import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/platform/app-state';
import { device } from '@/platform/device';
import { StorageKeysDictionary } from '@/shell/constants';
import { NavigationService } from '@/shell/navigation-service';
import remoteConfig from '@/shell/remote-config';
import { trackEvent } from '@/shell/reporting';
import { getNumber, set } from '@/shell/storage';
import { store } from '@/store';

interface Options {
  /** "auto" also watches the app come and go, and shows the way out when it is too old. */
  mode?: 'manual' | 'auto';
  /** Names the caller in the events. */
  origin: string;
}

export const MIN_FETCH_INTERVAL = 172_800_000;

const { LAST_MIN_APP_VERSION_CONFIG_FETCH } = StorageKeysDictionary;

const readMinimum = () => store.getState().config.minAppVersion;

/** A minimum that is no number makes no version too old. */
export const isVersionTooOld = () => Number(readMinimum()) > Number(device.facts.buildNumber);

function checkVersion(origin: string): boolean {
  const deprecated = isVersionTooOld();
  trackEvent('min_app_version_checked', { origin, min_version: readMinimum(), deprecated });
  return deprecated;
}

/** A screen that stays open for days would else never hear of a new minimum. */
async function refetchMinimum(origin: string) {
  const now = Date.now();
  const last = getNumber(LAST_MIN_APP_VERSION_CONFIG_FETCH);
  if (!last) {
    set(LAST_MIN_APP_VERSION_CONFIG_FETCH, now);
    return;
  }
  if (now - last < MIN_FETCH_INTERVAL) return;
  const previous = readMinimum();
  await remoteConfig.update();
  const minimum = remoteConfig.get('min_app_version');
  trackEvent('min_app_version_fetched', {
    origin,
    previous_min_version: previous,
    min_version: minimum,
    changed: Number(previous) !== Number(minimum),
  });
  set(LAST_MIN_APP_VERSION_CONFIG_FETCH, now);
}

export function useMinAppVersionCheck({ mode = 'manual', origin }: Options) {
  function checkMinAppVersion(): boolean {
    const deprecated = checkVersion(origin);
    if (deprecated && mode === 'auto') {
      NavigationService.replace({ routeName: 'DeprecateAppVersion' });
    }
    return deprecated;
  }

  const check = useEffectEvent(checkMinAppVersion);

  useEffect(() => {
    if (mode !== 'auto') return undefined;
    let wasActive = appState.current() === 'active';
    return appState.onChange((state) => {
      const isActive = state === 'active';
      if (wasActive && !isActive) void refetchMinimum(origin);
      if (!wasActive && isActive) check();
      wasActive = isActive;
    });
  }, [mode, origin]);

  return { checkMinAppVersion };
}
