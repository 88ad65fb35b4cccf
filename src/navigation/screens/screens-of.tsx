import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import { noteTransparentScreen } from '@/components/stack';
import type { RouteParams, ScreenName } from '../routes';
import { isTransparent, type ScreenEntry, type ScreenEntryOf, type StackName } from './entry';
import { frameScreen } from './frame';

type Stack = ReturnType<typeof createNativeStackNavigator<RouteParams>>;

/** The screens of a stack or of the tabs. Call it once for each, when the module loads. */
export function screensIn(stack: StackName, entries: readonly ScreenEntry[]) {
  const standing: readonly { name: ScreenName }[] = entries.filter(({ stacks }) =>
    stacks.includes(stack),
  );

  return standing.flatMap(({ name }) => {
    const entry = standing.find((each): each is ScreenEntryOf<typeof name> => each.name === name);
    if (!entry) return [];
    const { options, initialParams } = entry;
    if (isTransparent(entry)) noteTransparentScreen(name);
    return [{ name, component: frameScreen(entry), options, initialParams }];
  });
}

/** The same screens as elements for a navigator. */
export const screensOf = (
  stack: StackName,
  entries: readonly ScreenEntry[],
  { Screen }: Pick<Stack, 'Screen'>,
) => screensIn(stack, entries).map((screen) => <Screen key={screen.name} {...screen} />);
