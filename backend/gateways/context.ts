import type { Caller } from '../identity/tokens';
import type { State } from '../state/state';

/** What every resolver gets as its third argument. */
export interface GatewayContext extends Caller {
  state: State;
  origin: string;
}

export type Resolver = (
  parent: unknown,
  /** Checked against the schema before they come here. */
  args: Record<string, unknown>,
  context: GatewayContext,
) => unknown;

/** By type, then by field. */
export type Resolvers = Record<string, Record<string, Resolver>>;
