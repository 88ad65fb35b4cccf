import { createErrorReports } from './reports';
import type { ErrorReports } from './types';

export type * from './types';

export const errorReports: ErrorReports = createErrorReports((onError) => {
  const handleNext = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error: unknown, isFatal?: boolean) => {
    onError(error);
    handleNext(error, isFatal);
  });
});
