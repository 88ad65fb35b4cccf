import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { RouteParams } from '@/navigation/routes';

/**
 * Navigating to a screen that is open further down returns to it instead of opening it again. Every
 * stack of the app takes this as its `UNSTABLE_router`.
 */
export const returnToOpenScreens = <Action extends NavigationAction>(
  original: Router<StackNavigationState<RouteParams>, Action>,
): Partial<typeof original> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE'
        ? {
            ...action,
            payload: { ...action.payload, pop: Reflect.get(action.payload ?? {}, 'pop') ?? true },
          }
        : action,
      options,
    ),
});
