/*
 * Checks who hears a press on a notification and what shows over the open app, by calling the
 * callbacks that the module hands to the spied kit.
 */
import * as kit from 'expo-notifications';
import { localNotifications } from '.';

const content = {
  title: 'Yoga',
  subtitle: null,
  body: null,
  categoryIdentifier: null,
  sound: null,
};

/**
 * The date is fixed, so two presses with the same identifier have equal keys and count as one.
 */
const pressOn = (identifier: string): kit.NotificationResponse => ({
  actionIdentifier: kit.DEFAULT_ACTION_IDENTIFIER,
  notification: { date: 1, request: { identifier, content, trigger: null } },
});

test('each press on a notification is reported once, also the one that launched the app', () => {
  jest.spyOn(kit, 'getLastNotificationResponse').mockReturnValue(pressOn('launch'));
  const listening = jest.spyOn(kit, 'addNotificationResponseReceivedListener');
  // Reaches every listener added so far, so 'late' goes to both the background and the foreground
  // one, and only one may take it.
  const press = (id: string) => {
    for (const [listener] of listening.mock.calls) listener(pressOn(id));
  };
  const heard: string[] = [];
  localNotifications.onBackgroundEvent(async ({ notification }) => {
    heard.push(`start ${notification.id}`);
  });
  // Repeats the launch press, which the handler already got during registration.
  press('launch');
  press('early');
  localNotifications.onForegroundEvent(({ notification }) => heard.push(`tab ${notification.id}`));
  press('late');
  expect(heard).toEqual(['start launch', 'start early', 'tab late']);
});

test('a reminder shows over the open app', async () => {
  const setHandler = jest.spyOn(kit, 'setNotificationHandler');
  localNotifications.onBackgroundEvent(async () => {});
  const shown = await setHandler.mock.lastCall?.[0]?.handleNotification(
    pressOn('due').notification,
  );
  expect(shown).toMatchObject({ shouldShowBanner: true, shouldShowList: true });
});
