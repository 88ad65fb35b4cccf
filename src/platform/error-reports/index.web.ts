import { createErrorReports } from './reports';
import type { ErrorReports } from './types';

export type * from './types';

export const errorReports: ErrorReports = createErrorReports((onError) => {
  // Events without an error object come from foreign scripts, and tell nothing.
  window.addEventListener('error', ({ error }) => {
    if (error) onError(error);
  });
  window.addEventListener('unhandledrejection', ({ reason }) => onError(reason));
});
