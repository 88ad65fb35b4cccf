import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { FunctionComponent } from 'react';
import { BottomSheetHost } from '@/platform/bottom-sheet';
import type { ScreenEntryOf } from '../main/registry';
import type { RootStack } from '../main/root-stack-object';
import type { RouteName, ScreenProps } from '../routes';
import { lazyScreen } from './lazy-screen';
import { registered } from './registered';

function entryOf<Name extends RouteName>(name: Name): ScreenEntryOf<Name> | undefined {
  return registered.find((entry): entry is ScreenEntryOf<Name> => entry.name === name);
}

export const preload = (name: RouteName) => entryOf(name)?.component();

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

export function screenOf<Name extends RouteName>(name: Name) {
  const entry = entryOf(name);
  if (!entry) throw new Error(`No feature has registered a screen for "${name}".`);
  const component = lazyScreen<ScreenProps<Name>>(entry.component);
  declared.push({ name, prepare: component.prepare });
  return { name, component: withSheetHost(component), options: entry.options };
}

/** Lists routes of a stack by name. */
export function screensOf(
  { Screen }: Pick<typeof RootStack, 'Screen'>,
  names: readonly RouteName[],
  options?: NativeStackNavigationOptions,
) {
  return names.map((name) => {
    const screen = screenOf(name);
    return <Screen key={name} {...screen} options={{ ...options, ...screen.options }} />;
  });
}
