import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { type FallbackProps, NetworkOrUnknownErrorAlert } from '@/components/error-boundary';

/** Closes the surrounding screen. Undefined for the first screen, which can't be closed. */
export function useWayBack(): (() => void) | undefined {
  const navigation = use(NavigationContext);
  return navigation?.canGoBack() ? () => navigation.goBack() : undefined;
}

/** Shown when a screen throws. It also offers the way back, because the screen may throw again. */
export const BrokenScreen = ({ resetError }: FallbackProps) => (
  <NetworkOrUnknownErrorAlert errorCause="unknown" onRefresh={resetError} onBack={useWayBack()} />
);
