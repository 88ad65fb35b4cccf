import type { NavigationState, PartialState } from '@react-navigation/native';

type AnyState = NavigationState | PartialState<NavigationState>;

/** The routes that this state and every state nested in it declare, opened or not. */
export function getAllRouteNames(state: AnyState | undefined): string[] {
  if (!state) return [];
  const nested = state.routes.flatMap((route) => getAllRouteNames(route.state));
  return [...(state.routeNames ?? []), ...nested];
}
