import { errorReports } from '@/platform/error-reports';
import { logger } from '@/shell/reporting';

/** Runs one side effect of signing in or out. Its failure is reported and must not stop the rest. */
export async function attempt(step: string, work: () => unknown) {
  try {
    await work();
  } catch (error) {
    logger.error(`session step failed: ${step}`, error);
    errorReports.captureException(error, { extra: { step } });
  }
}
