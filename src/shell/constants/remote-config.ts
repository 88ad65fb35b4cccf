import type { Fetched } from './config-row';
import { settings } from './config-settings';
import { switches } from './config-switches';
import { unread } from './config-unread';

/** Every value that the service can change, by the key that the service knows. */
export const REMOTE_CONFIG = { ...switches, ...settings, ...unread };

type ReadRows = typeof switches & typeof settings;

/** A key whose value some code reads. */
export type ConfigKey = keyof ReadRows;

export type ConfigAlias = ReadRows[ConfigKey]['alias'];

/** The values as features read them, by alias. */
export type ConfigValues = {
  [Key in ConfigKey as ReadRows[Key]['alias']]: Fetched<ReadRows[Key]['value']>;
};
