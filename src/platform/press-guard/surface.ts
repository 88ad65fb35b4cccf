import type { ShowWaits, TimeOf } from './types';

export const showWaits: ShowWaits = () => {};

export const timeOf: TimeOf = () => performance.now();
