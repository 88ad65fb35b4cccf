import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type AccountStatus, returnToOpenScreens, SCREEN_OPTIONS } from '@/components/stack';
import type { RouteName, RouteParams } from '../routes';
import { entries, screensOf } from '../screens';
import type { StackName } from '../screens/entry';
import { SubscriberBottomTabNavigator } from '../tabs';

const Stack = createNativeStackNavigator<RouteParams>();

interface ScreenSet {
  stack: Extract<StackName, 'apps-exclusive-member' | 'subscriber' | 'member' | 'ineligible'>;
  isFor: (status: AccountStatus) => boolean;
  first: RouteName;
}

/** The first set whose condition the member fulfils is used. */
const screenSets: readonly ScreenSet[] = [
  {
    stack: 'apps-exclusive-member',
    isFor: (status) => status.isNutritionExclusiveUser,
    first: 'AppsList',
  },
  { stack: 'subscriber', isFor: (status) => Boolean(status.hasPlan), first: 'Home' },
  { stack: 'member', isFor: (status) => Boolean(status.hasAssociation), first: 'FindAPlan' },
  { stack: 'ineligible', isFor: () => true, first: 'FindAPlan' },
];

const everybody = screensOf('everybody', entries, Stack);

const own = new Map(screenSets.map(({ stack }) => [stack, screensOf(stack, entries, Stack)]));

/** The screens that this kind of member can reach. */
export function MemberScreens({ status }: { status: AccountStatus }) {
  const set = screenSets.find(({ isFor }) => isFor(status));
  if (!set) return null;
  return (
    <Stack.Navigator
      initialRouteName={set.first}
      screenOptions={SCREEN_OPTIONS}
      UNSTABLE_router={returnToOpenScreens}
    >
      {set.first === 'Home' && (
        <Stack.Screen name="Home" component={SubscriberBottomTabNavigator} />
      )}
      {own.get(set.stack)}
      {/* `navigationKey` removes screens that were opened for another kind of member from the
          history. */}
      <Stack.Group navigationKey={set.stack}>{everybody}</Stack.Group>
    </Stack.Navigator>
  );
}
