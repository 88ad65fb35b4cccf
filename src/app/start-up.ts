/*
 * Prepares the app for its first screen. `startUp` sets the background steps going, arranges the
 * work that needs the restored Redux state, and then waits only for the stored GraphQL cache. Two
 * stores are restored here, each with its own persistor: `persistor` belongs to the GraphQL cache
 * and `storedState` to Redux.
 */
import { consent } from '@/features/health-data';
import { localNotifications, setUpPushNotificationToken } from '@/features/notifications';
import { preloadFirstScreen } from '@/navigation/main';
import { persistor } from '@/session/graphql';
import { finishSignOutWhenOnline } from '@/session/identity';
import {
  PERMISSION_TYPE_LOCATION,
  PERMISSION_TYPE_NOTIFICATION,
  readPermissions,
} from '@/session/permissions';
import { tokenStore } from '@/session/tokens';
import { getUserAdvertisingId } from '@/session/user';
import remoteConfig from '@/shell/remote-config';
import { analyticsStartUp, attempt } from '@/shell/reporting';
import {
  BOOKING_CALENDAR_EVENT_IDS_MIGRATE_STORAGE,
  EXPLORE_MIGRATE_STORAGE,
  HEALTH_DATA_MIGRATE_STORAGE,
  migrateStorage,
  PUSH_NOTIFICATION_MIGRATE_STORAGE,
} from '@/shell/storage';
import { customerDataStartUp } from '@/shell/surveys';
import { accessibilityReport } from './accessibility-report';
import { client } from './client';
import { followOtherWindows } from './other-windows';
import { store, persistor as storedState } from './store';

const updatePermissionsOnStartup = () =>
  store.dispatch(readPermissions([PERMISSION_TYPE_LOCATION, PERMISSION_TYPE_NOTIFICATION]));

/** Started one after the other; the first screen waits for none of them. */
const background: Record<string, () => unknown> = {
  analytics: () => analyticsStartUp(client, tokenStore, setUpPushNotificationToken).init(),
  'remote settings': () => remoteConfig.register(),
  permissions: updatePermissionsOnStartup,
  'unfinished sign-out': finishSignOutWhenOnline,
  'customer data': () =>
    customerDataStartUp(store, () => store.dispatch(getUserAdvertisingId())).init(),
  'accessibility report': accessibilityReport.trackEvent,
  'older explore storage': () => migrateStorage(EXPLORE_MIGRATE_STORAGE),
  'older health consent': consent.nameOwner,
  'older health storage': () => migrateStorage(HEALTH_DATA_MIGRATE_STORAGE),
  'older notification storage': () => migrateStorage(PUSH_NOTIFICATION_MIGRATE_STORAGE),
  'older calendar storage': () => migrateStorage(BOOKING_CALENDAR_EVENT_IDS_MIGRATE_STORAGE),
};

/**
 * Runs `work` once, when the Redux state is restored: at once if that has happened, otherwise at
 * the first change that shows it.
 */
function whenStateIsBack(work: () => void): void {
  if (storedState.getState().bootstrapped) {
    work();
    return;
  }
  const stop = storedState.subscribe(() => {
    if (!storedState.getState().bootstrapped) return;
    // Unsubscribes first, so that later changes of the persistor don't run the work again.
    stop();
    work();
  });
}

/** Resolves when the first screen may be drawn. */
export async function startUp(): Promise<void> {
  // The promises are not awaited, so a slow step holds up neither the next one nor the first
  // screen.
  for (const [step, work] of Object.entries(background)) void attempt(step, work);
  // The stored state tells which screen comes first, and its code can be on the way before it.
  whenStateIsBack(preloadFirstScreen);
  // It takes the present member as its starting point. Before the state is back that would be
  // nobody, and restoring a signed-in member would then be announced to the other windows as a new
  // sign-in.
  whenStateIsBack(followOtherWindows);
  // The caller draws nothing until this ends, so the first queries can find the restored cache.
  await attempt('stored GraphQL cache', () => persistor.restore());
  // Begins after the cache step, but the first screen doesn't wait for it.
  void attempt('reminders', () => localNotifications.init());
}
