import { errorReports } from '@/platform/error-reports';
import { logger } from './logger';

/** Runs a step whose failure is reported but doesn't stop the steps after it. */
export async function attempt(step: string, work: () => unknown): Promise<void> {
  try {
    await work();
  } catch (error) {
    logger.error(`step failed: ${step}`, error);
    errorReports.captureException(error, { extra: { step } });
  }
}
