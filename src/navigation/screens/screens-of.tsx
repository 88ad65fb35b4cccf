import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { FunctionComponent } from 'react';
import { BottomSheetHost } from '@/platform/bottom-sheet';
import type { ScreenEntryOf } from '../main/registry';
import type { RootStack } from '../main/root-stack-object';
import type { RouteName, ScreenProps } from '../routes';
import { lazyScreen } from './lazy-screen';

/** A route may stand in several stacks, each time with a screen of its own. */
const declared: { name: RouteName; prepare: () => Promise<unknown> }[] = [];

export const prepareScreen = (name: RouteName) =>
  Promise.all(declared.filter((screen) => screen.name === name).map(({ prepare }) => prepare()));

/** Phones throw where a sheet has no host, and no browser shows that; so every screen has one. */
function withSheetHost<Props extends object>(Screen: FunctionComponent<Props>) {
  return (props: Props) => (
    <BottomSheetHost>
      <Screen {...props} />
    </BottomSheetHost>
  );
}

/** Makes the screens of stacks and tabs from the features' lists. */
export function screensFrom(entries: readonly { name: RouteName }[]) {
  function screenOf<Name extends RouteName>(name: Name) {
    const entry = entries.find((each): each is ScreenEntryOf<Name> => each.name === name);
    if (!entry) throw new Error(`No feature has registered a screen for "${name}".`);
    const component = lazyScreen<ScreenProps<Name>>(entry.component);
    declared.push({ name, prepare: component.prepare });
    return { name, component: withSheetHost(component), options: entry.options };
  }

  /** Lists routes of a stack by name. */
  function screensOf(
    { Screen }: Pick<typeof RootStack, 'Screen'>,
    names: readonly RouteName[],
    options?: NativeStackNavigationOptions,
  ) {
    return names.map((name) => {
      const screen = screenOf(name);
      return <Screen key={name} {...screen} options={{ ...options, ...screen.options }} />;
    });
  }

  return { screenOf, screensOf };
}
