import { errorReports } from '@/platform/error-reports';
import { os } from '@/platform/os';
import { stepsClient } from '@/platform/steps';
import { PERMISSION_ACTIVITY_RECOGNITION, permissionService } from '@/session/permissions';

export async function isGoogleFitAvailable(): Promise<boolean> {
  try {
    return await stepsClient.isAvailable();
  } catch (error) {
    errorReports.captureException(error);
    return false;
  }
}

/**
 * Whether steps can be read. Android needs an app that stores them, and a permission; iOS needs
 * neither.
 */
export async function isPhoneReady(origin: string): Promise<boolean> {
  if (os !== 'android') return true;
  const [isAvailable, { authorized }] = await Promise.all([
    isGoogleFitAvailable(),
    permissionService.check(PERMISSION_ACTIVITY_RECOGNITION, origin),
  ]);
  return isAvailable && authorized;
}
