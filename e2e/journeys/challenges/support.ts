import { seededChallenges } from '../../../backend/world/seed/challenges';
import type { App } from '../../support/app';

export const ids = seededChallenges;
export const LIST = 'vantora://challenge-list-complete';
export const linkTo = (id: string) => `vantora://challenge?id=${id}`;

/** Settings that show each message of an upload only as long as its step takes. */
export const quickSync = {
  sync_data_feedback_settings: {
    syncing_steps_minimum_exibition_time: 0,
    updating_steps_minimum_exibition_time: 0,
    refetch_await_time: 0,
    steps_synced_minimum_exibition_time: 60,
    sync_error_minimum_exibition_time: -1,
  },
};

export async function passHealthScreens(app: App) {
  await app.press('I’m signed in');
  await app.press('Sign in with Google');
}

export async function tryAgain(app: App) {
  await app.backend.screen('Feedback');
  await app.press('Try again');
}

/**
 * Opens and closes a dialog as Android's step store does, which sends the app to the background.
 * Clears the list of requests.
 */
export function playConsentDialog({ page }: App) {
  return page.evaluate(() => {
    const turn = (value: string) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    const requests: NonNullable<Window['__KESTOVA_DEVICE_REQUESTS__']> = [];
    Object.defineProperty(requests, 'push', {
      value(request: (typeof requests)[number]) {
        requests[requests.length] = request;
        if (request !== 'steps-authorize') return;
        turn('hidden');
        setTimeout(turn, 0, 'visible');
      },
    });
    window.__KESTOVA_DEVICE_REQUESTS__ = requests;
  });
}
