import RootNavigator from './root-navigator';
import { WithProviders } from './with-providers';

export default WithProviders(RootNavigator);
