import { buildConstants } from '@/platform/build-constants';

/** What this build was made with; a constant that it leaves unset is absent. */
export const ENVS = buildConstants;
