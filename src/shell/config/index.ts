import { currentConfig } from './current-config';
import { urlConfig } from './url-config';

export { ENVS } from './build-constants';
export { countryPaths } from './country-paths';
export { currentConfig, deeplinkURLS } from './current-config';
export { urlConfig } from './url-config';
export type { WebPage } from './web-addresses';

/** Everything that follows from the addresses of this build. */
export default urlConfig(currentConfig);
