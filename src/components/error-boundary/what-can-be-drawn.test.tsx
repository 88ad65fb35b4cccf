/*
 * Checks that `WhatCanBeDrawn` leaves out a broken child, keeps its siblings, and tries again on
 * new data or on return to the screen. `Heading` throws until `service.isWhole` is true, and
 * `receive` lets a test hand new data to the page. Each test starts from a page drawn without its
 * heading.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import type { RouteParams } from '@/navigation/routes';
import { service as reports } from '@/shell/reporting';
import { WhatCanBeDrawn } from './what-can-be-drawn';

const Stack = createNativeStackNavigator<RouteParams>();
const container = createNavigationContainerRef<RouteParams>();
/**
 * A plain object and not state: changing it draws nothing, so the heading comes back only through
 * what the test does next.
 */
const service = { isWhole: false };
let receive: (answer: object) => void;

function Heading() {
  if (!service.isWhole) throw new TypeError('The title is missing');
  return <Text>Settings</Text>;
}

/**
 * The outer element names the owner, the inner one holds the data. The first test expects the
 * outer journey in the event for an error caught inside.
 */
function Page() {
  const [answer, setAnswer] = useState<object>({});
  receive = setAnswer;
  return (
    <WhatCanBeDrawn owner={{ journey: 'Membership' }}>
      <WhatCanBeDrawn data={answer}>
        <Heading />
        <Text>Log out</Text>
      </WhatCanBeDrawn>
    </WhatCanBeDrawn>
  );
}

const Nothing = () => null;

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  service.isWhole = false;
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Settings" component={Page} options={{ headerShown: false }} />
        <Stack.Screen name="Feedback" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.queryByText('Settings')).toBeNull();
  expect(screen.getByText('Log out')).toBeOnTheScreen();
});
afterEach(() => jest.restoreAllMocks());

it('leaves out what is broken alone, until other data come, and tells the owner', async () => {
  const send = jest.spyOn(reports, 'send');
  // Each `{}` is a new object and so counts as other data, though the heading still throws at this
  // point.
  await act(async () => receive({}));
  expect(screen.queryByText('Settings')).toBeNull();
  const told = expect.objectContaining({ errorBoundary_journey: 'Membership' });
  expect(send).toHaveBeenCalledWith('ErrorBoundary_triggered', told);
  service.isWhole = true;
  await act(async () => receive({}));
  expect(screen.getByText('Settings')).toBeOnTheScreen();
});

it('tries again when the member comes back to the screen', async () => {
  // A push leaves the settings page mounted beneath, so it is the return, not a fresh mount, that
  // has to bring the heading back.
  await act(async () => container.dispatch(StackActions.push('Feedback')));
  service.isWhole = true;
  await act(async () => container.dispatch(StackActions.pop()));
  expect(screen.getByText('Settings')).toBeOnTheScreen();
});
