import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { RouteParams } from '@/navigation/routes';

type State = StackNavigationState<RouteParams>;

const transparentScreens = new Set<string>();

/** For the registration of screens, which knows their options. */
export const noteTransparentScreen = (name: string) => transparentScreens.add(name);

/**
 * What opens above a transparent screen takes its place. An iPhone that shows a page there removes
 * the sheet below, and leaves a layer that nobody sees and that takes all touches.
 */
function withoutCoveredScreens(state: State): State {
  const routes = state.routes.filter(
    ({ name }, place, { length }) => place === length - 1 || !transparentScreens.has(name),
  );
  if (routes.length === state.routes.length) return state;
  return { ...state, routes, index: routes.length - 1 };
}

/**
 * Navigating to a screen that is open further down returns to it instead of opening it again, and
 * nothing opens above a transparent screen. Every stack of the app takes this as its
 * `UNSTABLE_router`.
 */
export const returnToOpenScreens = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<typeof original> => ({
  getStateForAction(state, action, options) {
    const next = original.getStateForAction(
      state,
      action.type === 'NAVIGATE'
        ? {
            ...action,
            payload: { ...action.payload, pop: Reflect.get(action.payload ?? {}, 'pop') ?? true },
          }
        : action,
      options,
    );
    return next?.stale === false ? withoutCoveredScreens(next) : next;
  },
});
