import type { Fetched } from './config-row';
import { settings } from './config-settings';
import { switches } from './config-switches';

/** Every value that the service can change, by the key that the service knows. */
export const REMOTE_CONFIG = { ...switches, ...settings };

type Rows = typeof REMOTE_CONFIG;

type RemoteConfigKey = keyof Rows;

export type ConfigAlias = Rows[RemoteConfigKey]['alias'];

/** The values as features read them, by alias. */
export type ConfigValues = {
  [Key in RemoteConfigKey as Rows[Key]['alias']]: Fetched<Rows[Key]['value']>;
};
