import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { useOnFocus, useWhen, useWhenInFront } from '@/components/hooks';
import type { RouteParams } from '@/navigation/routes';
import { exitApp } from '@/platform/back-button';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { tokenStore } from '@/session/tokens';
import { NavigationService } from '@/shell/navigation-service';

/** What a failure's controls do. Only the first press counts: after it the failure is gone. */
export interface WaysOut {
  /** Closes the failure. The screen under it is in front again, and may try again there. */
  close(then?: () => unknown): void;
  /** Closes the screen that failed too, so that no way back leads into it. A first screen stays. */
  leave(then?: () => unknown): void;
  isFirstScreen: boolean;
}

type Content = RouteParams['Feedback'];
/** Gives the texts, and whatever the controls do otherwise than usual. */
type Describe = (
  ways: WaysOut,
) => Pick<Content, 'title' | 'description' | 'buttonLabel'> & Partial<Content>;

interface Options {
  replaces?: boolean;
  error?: unknown;
}

function closeInFront({ close }: WaysOut) {
  if (NavigationService.getCurrentRoute()?.name === 'Feedback') close();
}

/**
 * Opens the route "Feedback" over the screen that failed, and over no other:
 *
 *     const showFailure = useFailureScreen();
 *     showFailure(() => texts, { error });
 *
 * Its button and its cross lead back to the screen, where the member can press again. If they look
 * at another screen by then, the failure waits until they are back, and is dropped if the failed
 * screen has closed or its member has signed out. While a failure is open, further ones of the same
 * screen, such as those of a poll, are dropped too, because closing the first would otherwise open
 * the next. With `replaces` the failure replaces the failed screen. With the `error` of something
 * that the member has pressed, a lost connection that is back closes the failure: nothing is sent
 * again, but the member can go on where they were.
 */
export function useFailureScreen() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const waiting = useRef<() => void>(undefined);
  const isTold = useRef(false);

  useOnFocus(() => {
    const open = waiting.current;
    waiting.current = undefined;
    isTold.current = false;
    open?.();
  });

  function wayOut(): WaysOut {
    let isGone = false;
    const pop = (countOf: () => number) => (then?: () => unknown) => {
      if (isGone) return;
      isGone = true;
      isTold.current = false;
      navigation.dispatch(StackActions.pop(countOf()));
      then?.();
    };
    return {
      close: pop(() => 1),
      leave: pop(() => {
        const { type, routes } = navigation.getState() ?? { routes: [] };
        const place = routes.findIndex((route) => route.key === key);
        // A tab stays, and so does the screen that a stack begins with.
        return type === 'stack' && place >= 0 ? routes.length - Math.max(place, 1) : 1;
      }),
      isFirstScreen: navigation.getState()?.routes[0]?.key === key,
    };
  }

  return (describe: Describe, { replaces = false, error }: Options = {}) => {
    const isSameSession = tokenStore.followSession();
    const open = () => {
      if (!isSameSession()) return;
      const put = replaces ? StackActions.replace : StackActions.push;
      isTold.current = true;
      const ways = wayOut();
      const onReconnect = isNetworkErrorOrTimeout(error) ? () => closeInFront(ways) : undefined;
      const goBack = () => ways.close();
      const usual = { type: 'attention', onButtonPress: goBack, onClose: goBack };
      navigation.dispatch(put('Feedback', { ...usual, ...describe(ways), onReconnect }));
    };
    if (navigation.isFocused()) open();
    else if (!isTold.current) waiting.current = open;
  };
}

/** What is needed of the query that has failed. */
export interface Failed {
  error?: unknown;
  refetch: () => unknown;
  refresh: () => unknown;
}

/**
 * The same for a screen that can't have what it should show. `failure` is empty while a request runs.
 * Whoever comes back to the screen has another try, so the button needs no more than to close the
 * failure; the cross and Back lead to where the member was before. While the connection is to blame,
 * the query is refreshed by itself, and its answer closes the failure.
 */
export function useFailedScreen(
  failure: unknown,
  { error, refetch, refresh }: Failed,
  describe: Describe,
): void {
  const showFailure = useFailureScreen();
  const told = useRef<WaysOut>(undefined);
  const hasFailed = Boolean(failure);

  useWhenInFront(hasFailed, () => {
    if (told.current) return refetch();
    showFailure((ways) => {
      told.current = ways;
      // The failed screen has nothing to show, and would only open the next failure.
      const goBack = () => ways.leave();
      return {
        onClose: ways.isFirstScreen ? undefined : goBack,
        onBack: ways.isFirstScreen ? exitApp : goBack,
        ...describe(ways),
        refresh: isNetworkErrorOrTimeout(error) ? refresh : undefined,
      };
    });
  });
  useWhen(!hasFailed, () => {
    const ways = told.current;
    told.current = undefined;
    if (ways) closeInFront(ways);
  });
}
