import type { Caller } from '../identity/tokens';
import type { State } from '../state/state';
import type { World } from '../world/world';

/** What every resolver gets as its third argument. */
export interface GatewayContext extends Caller {
  world: World;
  state: State;
  /** Where the request was sent to; addresses in answers begin with it. */
  origin: string;
  /** The app's language, as in "en" or "pt-BR"; always one that `Intl` takes. */
  language: string;
  /** The town's. */
  timeZone: string;
}
