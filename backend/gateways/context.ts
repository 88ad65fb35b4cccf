import type { Caller } from '../identity/tokens';
import type { State } from '../state/state';
import type { World } from '../world/world';

/** What every resolver gets as its third argument. */
export interface GatewayContext extends Caller {
  world: World;
  state: State;
  /** The address to which the request was sent. Addresses in answers begin with it. */
  origin: string;
  /** The app's language, such as "en" or "pt-BR". `Intl` always accepts it. */
  language: string;
  /** Names moments at which the answer will change: the app asks again at the next one. */
  changesAt(...moments: number[]): void;
}
