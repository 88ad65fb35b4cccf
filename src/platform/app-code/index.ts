import { reloadAppAsync } from 'expo';
import type { AppCode } from './types';

export type * from './types';

/** A phone carries all of the code in the app. */
export const appCode: AppCode = {
  explainFailure: async () => 'broken',
  reload: () => void reloadAppAsync(),
};
