/*
 * Holds the one customer data client of the app and passes sign-in, traits and sign-out to it.
 * `init` stores the app store, waits for the walkthrough and creates the client. Until then, and
 * while the configuration switches the service off, the other functions do nothing.
 */
import { type CustomerDataClient, createCustomerDataClient } from '@/platform/customer-data';
import { errorReports } from '@/platform/error-reports';
import { os } from '@/platform/os';
import { currentConfig } from '@/shell/config';
import type { AppStore } from '@/store';

type Store = Pick<AppStore, 'getState' | 'subscribe'>;

let store: Store | undefined;
let client: CustomerDataClient | undefined;

const isSwitchedOff = () => Boolean(store?.getState().config.disableSegment);

/**
 * The switch is read at every call, so a change of configuration takes effect without a restart,
 * in both directions once a client exists.
 */
const currentClient = () => (isSwitchedOff() ? undefined : client);

function walkthroughDone(appStore: Store): Promise<void> {
  const isDone = () => appStore.getState().config.hasWalkthrough;
  // The subscription reports only later changes, so a walkthrough finished earlier has to be
  // noticed here, or the promise would stay pending.
  if (isDone()) return Promise.resolve();
  return new Promise((resolve) => {
    const stop = appStore.subscribe(() => {
      if (!isDone()) return;
      // Unsubscribes before resolving, so later state changes no longer run this listener.
      stop();
      resolve();
    });
  });
}

/**
 * Starts the client once the first-run walkthrough is done. `init` resolves to whether there is a
 * client.
 */
export const customerDataStartUp = (appStore: Store, readAdvertisingId: () => unknown) => ({
  async init(): Promise<boolean> {
    store = appStore;
    await walkthroughDone(appStore);
    try {
      // Awaited before the client is created; if it fails, the error is reported and there is no
      // client.
      await readAdvertisingId();
      // Checked only now because the configuration may have changed during the wait. When switched
      // off, no client is created until `init` is called again.
      if (isSwitchedOff()) return false;
      client = createCustomerDataClient({ writeKey: currentConfig.SEGMENT_KEY ?? '' });
      return true;
    } catch (error) {
      errorReports.captureException(error);
      return false;
    }
  },
});

export async function identify(userId: string, traits: Record<string, unknown>): Promise<void> {
  // An empty id is ignored, as is a call without a current client.
  if (userId) await currentClient()?.identify(userId, traits);
}

export const trackLogin = (userId: string): Promise<void> =>
  identify(userId, { mobile_os: os, advertising_id: store?.getState().user.advertisingId });

/** Forgets the member at sign-out. */
export async function clearSegmentUser(): Promise<void> {
  await currentClient()?.reset();
}
