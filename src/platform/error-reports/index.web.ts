import { createErrorReports } from './reports';
import type { ErrorReports } from './types';

export type * from './types';

export const errorReports: ErrorReports = createErrorReports((onError) => {
  // Without an error object there is only the browser's own notice, such as that of a foreign script.
  window.addEventListener('error', ({ error }) => {
    if (error) onError(error);
  });
  window.addEventListener('unhandledrejection', ({ reason }) => onError(reason));
});
