import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { type FallbackProps, NetworkOrUnknownErrorAlert } from '@/components/error-boundary';

/** Closes the screen around, unless it is the first one. */
export function useWayBack(): (() => void) | undefined {
  const navigation = use(NavigationContext);
  return navigation?.canGoBack() ? () => navigation.goBack() : undefined;
}

/** A screen that broke may break again at once, so trying again can't be all that it offers. */
export const BrokenScreen = ({ resetError }: FallbackProps) => (
  <NetworkOrUnknownErrorAlert errorCause="unknown" onRefresh={resetError} onBack={useWayBack()} />
);
