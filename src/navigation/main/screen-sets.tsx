/*
 * Builds the navigator for one kind of member, chosen by account status. The screen lists are made
 * once as the module loads, and a render joins the list of the chosen set with the one for
 * everybody. `useFittingScreens` gets the same choosing function, so it notices when a newer
 * status leads to another set.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { returnToOpenScreens, SCREEN_OPTIONS } from '@/components/stack';
import { type AccountStatus, PurchaseContext } from '@/session/membership';
import type { RouteName, RouteParams } from '../routes';
import { entries, screensOf } from '../screens';
import type { StackName } from '../screens/entry';
import { SubscriberBottomTabNavigator } from '../tabs';
import { useFittingScreens } from './use-fitting-screens';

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
    // Must stand before the plan check, or such a member who also has a plan would get the
    // subscriber screens.
    isFor: (status) => status.isNutritionExclusiveUser,
    first: 'AppsList',
  },
  { stack: 'subscriber', isFor: (status) => Boolean(status.hasPlan), first: 'Home' },
  { stack: 'member', isFor: (status) => Boolean(status.hasAssociation), first: 'FindAPlan' },
  { stack: 'ineligible', isFor: () => true, first: 'FindAPlan' },
];

const everybody = screensOf('everybody', entries, Stack);

const own = new Map(screenSets.map(({ stack }) => [stack, screensOf(stack, entries, Stack)]));

/**
 * Returns the entry of `screenSets` itself, not a copy. `useFittingScreens` compares two results
 * by identity, so a fresh object each time would look like a change.
 */
const setFor = (status: AccountStatus) => screenSets.find(({ isFor }) => isFor(status));

/** The screens that this kind of member can reach. */
export function MemberScreens({ status }: { status: AccountStatus }) {
  // True at index 0 of the history, false at 1 or more. A member whose latest status has no plan
  // gets other screens on that account only while this is true.
  const [isAtStart, setAtStart] = useState(true);
  const notePurchase = useFittingScreens({ status, kindOf: setFor, isAtStart });
  const set = setFor(status);
  // The last set accepts every status, so this only satisfies the type of `find`.
  if (!set) return null;
  return (
    <PurchaseContext value={notePurchase}>
      <Stack.Navigator
        initialRouteName={set.first}
        screenOptions={SCREEN_OPTIONS}
        screenListeners={{ state: ({ data }) => setAtStart(data.state.index === 0) }}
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
    </PurchaseContext>
  );
}
