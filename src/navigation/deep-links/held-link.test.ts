/*
 * Checks whether release follows, keeps or drops a waiting link, depending on the screen shown.
 * The signed-in app is never marked as open here, so a link can be followed only from a claim
 * screen.
 */
import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { setUserInitialUrl } from '@/session/user';
import { NavigationService } from '@/shell/navigation-service';
import { store } from '@/store';
import { release } from './held-link';
import { app, settings } from './home-links';
import { urlIdWithActionToken } from './identity-link';

const handlers = { app, settings, identity: urlIdWithActionToken };

// Followed means true and cleared from the store, held means false and kept, dropped means false
// and cleared.
test.each<[string, keyof typeof handlers, 'followed' | 'held' | 'dropped']>([
  ['ClaimTerms', 'identity', 'followed'],
  ['ClaimTerms', 'settings', 'held'],
  ['AuthLoading', 'identity', 'held'],
  ['AuthLoading', 'app', 'dropped'],
  ['DeprecateAppVersion', 'identity', 'held'],
  ['DeprecateAppVersion', 'app', 'dropped'],
])('on %s the link "%s" is %s', (name, link, fate) => {
  const navigator = createNavigationContainerRef<ParamListBase>();
  const routes = [{ key: name, name }];
  jest.spyOn(NavigationService, 'getRef').mockReturnValue({
    ...navigator,
    // release reads the name of the last route in this state.
    getRootState: () => ({
      key: 'root',
      type: 'stack',
      stale: false,
      index: 0,
      routeNames: [],
      routes,
    }),
  });
  // The link has to be the stored one, or release returns true at once.
  store.dispatch(setUserInitialUrl(link));

  const isFollowed = release(link, handlers[link]);

  const isHeld = store.getState().user.initialUrl === link;
  expect({ isFollowed, isHeld }).toEqual({
    isFollowed: fate === 'followed',
    isHeld: fate === 'held',
  });
});
