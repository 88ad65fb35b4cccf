import {
  hasPendingPushRating,
  setPendingPushDecliningUsage,
  setPendingPushRating,
} from '@/features/engagement';
import { loginSuccess, setUserInitialUrl } from '@/session/user';
import { type AppAction, feedbackAlert, setSplashAnimationEnded } from '@/store';
import { configureStore } from './configure-store';

/** A start of the app, up to the moment when its first screen may show. */
async function start() {
  const { store, persistor } = configureStore();
  await new Promise<void>((resolve) => {
    const look = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(look);
    look();
  });
  return { store, persistor };
}

test('the next start finds what lasts, without what belonged to one run', async () => {
  const { store, persistor } = await start();
  const fresh = store.getState();
  store.dispatch([
    loginSuccess({ isMirel: true, unique_token: 'u1' }),
    setUserInitialUrl('vantora://settings'),
    setSplashAnimationEnded(),
    feedbackAlert.showAlert({ text: 'Saved' }),
    setPendingPushRating(true),
    setPendingPushDecliningUsage(true),
  ]);
  await persistor.flush();

  const { user, config, ...state } = (await start()).store.getState();
  expect(user).toMatchObject({ isLogged: true, isMirel: true });
  for (const field of ['isLoading', 'error', 'deeplinkUrl', 'initialUrl']) {
    expect(user).not.toHaveProperty(field);
  }
  expect(config).not.toHaveProperty('splashAnimationEnded');
  expect(state).toMatchObject({
    feedbackAlert: { hasAlert: true, text: 'Saved' },
    decliningUsage: { hasPendingDecliningUsage: true },
    ratings: fresh.ratings,
  });
});

test('a dispatched list runs in order, also nested, and returns a result for each action', async () => {
  const { store } = await start();
  const look: AppAction = (_dispatch, getState) => hasPendingPushRating(getState());
  expect(
    store.dispatch([
      look,
      [setPendingPushRating(true), look],
      setPendingPushRating(false),
      look,
      [],
    ]),
  ).toEqual([false, [setPendingPushRating(true), true], setPendingPushRating(false), false, []]);
});
