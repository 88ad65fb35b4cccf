import { withErrorBoundary } from '@/components/error-boundary';
import { ScreenFrame } from '@/components/screen-frame';
import { OwnWindow } from '@/platform/modal';
import type { ScreenName, ScreenProps } from '../routes';
import { BrokenScreen } from './broken-screen';
import { isTransparent, type ScreenEntryOf } from './entry';
import { lazyScreen } from './lazy-screen';

const framed: { name: ScreenName; prepare: () => Promise<boolean> }[] = [];

/** Loads the code of a route's screen before it is opened, and returns whether it has come. */
export async function prepareScreen(name: ScreenName): Promise<boolean> {
  const screens = framed.filter((screen) => screen.name === name);
  return (await Promise.all(screens.map(({ prepare }) => prepare()))).every(Boolean);
}

/**
 * Adds to a screen what all screens need: it loads the screen's code and shows the loading and its
 * failure, and reports errors to the screen's owner and offers another try and the way back. A
 * navigator draws the frame around each of its own screens.
 */
export function frameScreen<Name extends ScreenName>(entry: ScreenEntryOf<Name>) {
  const screen = lazyScreen<ScreenProps<Name>>(entry.component);
  framed.push({ name: entry.name, prepare: screen.prepare });
  const Screen = withErrorBoundary(screen, entry, BrokenScreen);

  return (props: ScreenProps<Name>) => {
    const drawn = <Screen {...props} />;
    if (entry.isNavigator) return drawn;
    return (
      <ScreenFrame navigation={props.navigation}>
        {isTransparent(entry) ? <OwnWindow>{drawn}</OwnWindow> : drawn}
      </ScreenFrame>
    );
  };
}
