import { clientContextHolder } from '@/session/graphql';
import { readKeptStatus } from '@/session/membership';
import { setLinkRouter, setScreenNames } from '@/shell/navigation-service';
import { evaluateUrl } from '../deep-links';
import { entries, prepareScreen } from '../screens';
import RootNavigator from './root-navigator';
import { WithProviders } from './with-providers';

setScreenNames(entries.map(({ name }) => name));
// Until now the start has loaded the link router when needed; from here on links work without a
// connection.
setLinkRouter(evaluateUrl);

export default WithProviders(RootNavigator);

/** A member who had a plan at the last start will most likely begin on the check-in tab. */
export async function prepare() {
  if (readKeptStatus(clientContextHolder.getClient())?.hasPlan) await prepareScreen('Attendance');
}
