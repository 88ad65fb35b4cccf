import { reloadAppAsync } from 'expo';
import type { AppCode } from './types';

export type * from './types';

/** On a phone all code is part of the app, so a failure to load is an error in it. */
export const appCode: AppCode = {
  explainFailure: async () => 'broken',
  reload: () => void reloadAppAsync(),
};
