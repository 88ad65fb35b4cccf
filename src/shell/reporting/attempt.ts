import { errorReports } from '@/platform/error-reports';
import { logger } from './logger';

/** For a step that the next ones can do without: its failure is reported and stops nothing. */
export async function attempt(step: string, work: () => unknown): Promise<void> {
  try {
    await work();
  } catch (error) {
    logger.error(`step failed: ${step}`, error);
    errorReports.captureException(error, { extra: { step } });
  }
}
