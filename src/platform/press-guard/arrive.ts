import { shut } from './guard';
import type { Arrive } from './types';

export const arrive: Arrive = () => {
  shut();
};
