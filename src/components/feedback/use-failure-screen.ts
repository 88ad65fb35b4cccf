import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { useOnFocus, useWhen, useWhenInFront } from '@/components/hooks';
import type { RouteParams } from '@/navigation/routes';
import { exitApp } from '@/platform/back-button';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { tokenStore } from '@/session/tokens';

type Content = RouteParams['Feedback'];

/**
 * What a failure's controls do. They take off this very failure, whatever lies on it by then. Only
 * the first press counts: after it the failure is gone.
 */
export interface WaysOut {
  /** Closes the failure. The screen under it is in front again, and may try again there. */
  close(then?: () => unknown): void;
  /** Closes the screen that failed too, so that no way back leads into it. A first screen stays. */
  leave(then?: () => unknown): void;
  isFirstScreen: boolean;
  /** Adds a cross that does what Back does. */
  addCross(): void;
  /** The usual ones, for texts that are built together with their controls. */
  controls: Pick<Content, 'onButtonPress' | 'onClose'>;
}

/** Gives the texts, and whatever the controls do otherwise than usual. */
type Describe = (
  ways: WaysOut,
) => Pick<Content, 'title' | 'description' | 'buttonLabel'> & Partial<Content>;

interface Options {
  replaces?: boolean;
  error?: unknown;
}

interface Stack extends Pick<NavigationProp<ParamListBase>, 'dispatch'> {
  getState(): NavigationState | undefined;
  getParent(): Stack | undefined;
}

/** The stack that failures open in: the screen's own, or the one around its tabs. */
function stackOf(screen: Stack): Stack {
  const parent = screen.getParent();
  const isHere = !parent || screen.getState()?.routeNames.includes('Feedback');
  return isHere ? screen : stackOf(parent);
}

/** Opens a failure over the screen in front. Returns a function that tells whether it is still open. */
function openOver(
  stack: Stack,
  put: (route: string, params: Content) => NavigationAction,
  contentOf: (ways: WaysOut) => Content,
) {
  const keys = (): (string | undefined)[] => stack.getState()?.routes.map(({ key }) => key) ?? [];
  const below = keys();

  function pop(isScreenToo: boolean, then?: () => unknown) {
    const open = keys();
    const place = open.indexOf(page);
    if (place < 0) return;
    // The failure may have taken the place of its screen.
    const count = isScreenToo && open[place - 1] === below.at(-1) ? 2 : 1;
    stack.dispatch({ ...StackActions.pop(count), source: page, target: stack.getState()?.key });
    then?.();
  }

  const goBack = () => pop(false);
  const content = contentOf({
    close: (then) => pop(false, then),
    leave: (then) => pop(true, then),
    isFirstScreen: below.length === 1,
    addCross() {
      const cross = CommonActions.setParams({ onClose: content.onBack });
      stack.dispatch({ ...cross, source: page });
    },
    controls: { onButtonPress: goBack, onClose: goBack },
  });
  stack.dispatch(put('Feedback', content));
  const page = keys().at(-1);
  return () => keys().includes(page);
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
  const waiting = useRef<() => void>(undefined);
  const isTold = useRef((): boolean => false);

  useOnFocus(() => {
    const open = waiting.current;
    waiting.current = undefined;
    open?.();
  });

  return (describe: Describe, { replaces = false, error }: Options = {}) => {
    const isSameSession = tokenStore.followSession();
    const open = () => {
      if (!isSameSession()) return;
      const put = replaces ? StackActions.replace : StackActions.push;
      isTold.current = openOver(stackOf(navigation), put, (ways) => ({
        type: 'attention',
        ...ways.controls,
        ...describe(ways),
        onReconnect: isNetworkErrorOrTimeout(error) ? () => ways.close() : undefined,
      }));
    };
    if (navigation.isFocused()) open();
    else if (!isTold.current()) waiting.current = open;
  };
}

/** What is needed of the query that has failed. */
export interface Failed {
  error?: unknown;
  refetch: () => unknown;
  refresh: () => unknown;
  /** Leads to what the screen has shown before, if there is something. */
  goBack?: () => unknown;
}

/**
 * The same for a screen that can't have what it should show. `failure` is empty while a first request
 * runs. Whoever comes back to the screen has another try, so the button needs no more than to close the
 * failure, and a try that fails is told again. The cross and Back lead to where the member was before;
 * a first screen has no cross, and Back leaves the app. While the connection is to blame, the query is
 * refreshed by itself, and its answer closes the failure.
 */
export function useFailedScreen(
  failure: unknown,
  { error, refetch, refresh, goBack }: Failed,
  describe: Describe,
): void {
  const showFailure = useFailureScreen();
  const told = useRef<WaysOut>(undefined);
  /** A phone's web view may tell only after a failure that there is a page before. */
  const before = useRef(goBack);
  useLayoutEffect(() => {
    before.current = goBack;
  });
  const [isTrying, setTrying] = useState(false);
  const hasFailed = Boolean(failure) && !isTrying;

  async function tryAgain() {
    setTrying(true);
    await refetch();
    setTrying(false);
  }

  useWhenInFront(hasFailed, () => {
    if (told.current) return tryAgain();
    showFailure((ways) => {
      told.current = ways;
      const onBack = () => {
        if (before.current) ways.close(before.current);
        else if (ways.isFirstScreen) exitApp();
        // A failed screen that has nothing to show would only open the next failure.
        else ways.leave();
      };
      const controls = { ...ways.controls, onClose: onBack };
      return {
        onBack,
        ...controls,
        ...describe({ ...ways, controls }),
        ...(ways.isFirstScreen && !goBack && { onBack, onClose: undefined }),
        refresh: isNetworkErrorOrTimeout(error) ? refresh : undefined,
      };
    });
  });
  useWhen(goBack !== undefined, () => told.current?.addCross());
  useWhen(!hasFailed, () => {
    told.current?.close();
    told.current = undefined;
  });
}
