import { randomUUID } from 'expo-crypto';
import type { RandomUuid } from './types';

export type * from './types';

export const randomUuid: RandomUuid = () => randomUUID();
