import { type ReactNode, useEffect } from 'react';
import { withErrorBoundary } from '@/components/error-boundary';
import { BottomSheetHost } from '@/platform/bottom-sheet';
import { arrive, useArrival } from '@/platform/press-guard';
import { ScreenFocus } from '@/platform/screen-focus';
import type { ScreenName, ScreenProps } from '../routes';
import { BrokenScreen } from './broken-screen';
import type { ScreenEntryOf } from './entry';
import { lazyScreen } from './lazy-screen';

const framed: { name: ScreenName; prepare: () => Promise<unknown> }[] = [];

/** Loads the code of a route's screen before it is opened. Never rejects. */
export const prepareScreen = (name: ScreenName) =>
  Promise.all(framed.filter((screen) => screen.name === name).map(({ prepare }) => prepare()));

interface FrameProps {
  navigation: Pick<ScreenProps<ScreenName>['navigation'], 'addListener'>;
  children: ReactNode;
}

function ScreenFrame({ navigation, children }: FrameProps) {
  useArrival();
  useEffect(() => navigation.addListener('focus', arrive), [navigation]);
  return (
    <ScreenFocus>
      <BottomSheetHost>{children}</BottomSheetHost>
    </ScreenFocus>
  );
}

/**
 * Adds to a screen what all screens need: it loads the screen's code and shows the loading and its
 * failure, reports errors to the screen's owner and offers another try and the way back, contains
 * the host for sheets, ignores presses until the member has seen the screen, and lets the keyboard
 * and screen readers begin at its title.
 */
export function frameScreen<Name extends ScreenName>(entry: ScreenEntryOf<Name>) {
  const screen = lazyScreen<ScreenProps<Name>>(entry.component);
  framed.push({ name: entry.name, prepare: screen.prepare });
  const Screen = withErrorBoundary(screen, entry, BrokenScreen);

  return (props: ScreenProps<Name>) => (
    <ScreenFrame navigation={props.navigation}>
      <Screen {...props} />
    </ScreenFrame>
  );
}
