import { RemoteConfigRepository } from './repository';

export { RemoteConfigRepository };

/** The one repository of the app. */
export default new RemoteConfigRepository();
