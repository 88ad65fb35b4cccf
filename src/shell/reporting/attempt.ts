import { errorReports } from '@/platform/error-reports';

/** For a step that the next ones can do without: its failure is reported and stops nothing. */
export async function attempt(work: () => unknown): Promise<void> {
  try {
    await work();
  } catch (error) {
    errorReports.captureException(error);
  }
}
