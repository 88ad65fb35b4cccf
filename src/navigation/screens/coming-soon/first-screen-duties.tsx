import { useMinAppVersionCheck } from '@/session/version-gate';
import { OpenAppTraces } from '@/shell/helpers';
import type { RouteName } from '../../routes';

/** The first screens of the signed-in app, with the names they give themselves in events. */
const versionCheckOrigins: Partial<Record<RouteName, string>> = {
  AppsList: 'AppsList',
  FindAPlan: 'MemberHome',
  KestovaPlusRecommendation: 'KestovaPlusRecommendation',
};

function VersionCheck({ origin }: { origin: string }) {
  useMinAppVersionCheck({ mode: 'auto', origin });
  return null;
}

/** The app relies on these screens to end its start and to notice that it has become too old. */
export function FirstScreenDuties({ name }: { name: RouteName }) {
  const origin = versionCheckOrigins[name];
  if (origin) {
    return (
      <>
        <VersionCheck origin={origin} />
        <OpenAppTraces screen={name} />
      </>
    );
  }
  return null;
}
