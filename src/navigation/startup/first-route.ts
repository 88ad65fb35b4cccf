import type { RouteName } from '../routes';

interface Facts {
  isTooOld: boolean;
  hasWalkthrough: boolean;
  isSignedIn: boolean;
}

interface FirstRoute {
  name: RouteName;
  params?: object;
}

/** The first screen. The check of the app's version comes before everything else. */
export function firstRoute({ isTooOld, hasWalkthrough, isSignedIn }: Facts): FirstRoute {
  if (isTooOld) return { name: 'DeprecateAppVersion' };
  if (!hasWalkthrough) return { name: 'Walkthrough' };
  if (!isSignedIn) return { name: 'PreSignInLogin' };
  return { name: 'Claim', params: { origin: 'AuthLoading' } };
}
