import { clientContextHolder } from '@/session/graphql';
import { setLinkRouter, setScreenNames } from '@/shell/navigation-service';
import { evaluateUrl } from '../deep-links';
import { entries, prepareScreen } from '../screens';
import { readKeptStatus } from './account-status';
import RootNavigator from './root-navigator';
import { WithProviders } from './with-providers';

setScreenNames(entries.map(({ name }) => name));
// The start fetches the router when a link comes; from here on that works without a connection.
setLinkRouter(evaluateUrl);

export default WithProviders(RootNavigator);

/** Who had a plan the last time will most likely begin on the check-in tab. */
export async function prepare() {
  if (readKeptStatus(clientContextHolder.getClient())?.hasPlan) await prepareScreen('Attendance');
}
