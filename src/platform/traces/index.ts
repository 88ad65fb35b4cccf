import { collect } from '../collector';
import type { StartTrace } from './types';

export type * from './types';

export const startTrace: StartTrace = (name) => {
  const startedAt = performance.now();
  const attributes: Record<string, string> = {};
  let stopped = false;
  return {
    putAttribute(attribute, value) {
      attributes[attribute] = value;
    },
    stop() {
      if (stopped) return;
      stopped = true;
      collect('trace', { name, duration: Math.round(performance.now() - startedAt), attributes });
    },
  };
};
