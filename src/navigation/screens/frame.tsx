import { withErrorBoundary } from '@/components/error-boundary';
import { BottomSheetHost } from '@/platform/bottom-sheet';
import type { ScreenName, ScreenProps } from '../routes';
import type { ScreenEntryOf } from './entry';
import { lazyScreen } from './lazy-screen';

const framed: { name: ScreenName; prepare: () => Promise<unknown> }[] = [];

/** Has a route's screen ready before it is shown. Never rejects. */
export const prepareScreen = (name: ScreenName) =>
  Promise.all(framed.filter((screen) => screen.name === name).map(({ prepare }) => prepare()));

/**
 * What every screen stands in, so that no screen has to see to it: its code is loaded, its loading
 * and the failure of that are shown, what breaks in it is reported to its owner and can be tried
 * again, and its sheets have a host.
 */
export function frameScreen<Name extends ScreenName>(entry: ScreenEntryOf<Name>) {
  const screen = lazyScreen<ScreenProps<Name>>(entry.component);
  framed.push({ name: entry.name, prepare: screen.prepare });
  const Guarded = withErrorBoundary(screen, entry);

  return (props: ScreenProps<Name>) => (
    <BottomSheetHost>
      <Guarded {...props} />
    </BottomSheetHost>
  );
}
