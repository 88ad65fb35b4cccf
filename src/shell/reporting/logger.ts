import { blankSecrets } from '@/shell/helpers';

type Log = (...values: readonly unknown[]) => void;

const silent: Log = () => {};

/** Only the person who develops the app reads the log; tests and members' phones write nothing. */
const isRead = __DEV__ && process.env.NODE_ENV !== 'test';

const level = (method: 'debug' | 'info' | 'warn' | 'error'): Log =>
  isRead ? (...values) => console[method](...blankSecrets(values)) : silent;

export const logger = {
  debug: level('debug'),
  info: level('info'),
  warning: level('warn'),
  error: level('error'),
};
