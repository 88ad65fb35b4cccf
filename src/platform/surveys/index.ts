import { collect } from '../collector';
import type { Surveys } from './types';

export type * from './types';

const report = (record: Record<string, unknown>) =>
  collect('user', { service: 'surveys', ...record });

export const surveys: Surveys = {
  setUserId: (userId) => report({ userId }),
  setTrait: (name, value) => report({ trait: name, value }),
  enterScreen: (name) => report({ entered: name }),
  leaveScreen: (name) => report({ left: name }),
  reset: () => report({ reset: true }),
};
