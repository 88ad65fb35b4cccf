/*
 * Narrows the permission service to the location type, adds the caller's label to the tracked
 * events and reduces the answer to a boolean.
 */
import { trackEvent } from '@/shell/reporting';
import { PERMISSION_TYPE_LOCATION } from './constants';
import { permissionService } from './permission-service';

/**
 * The label is spread last, so it wins over one already in params.
 */
const labelled = (label: string) => (name: string, params?: Record<string, unknown>) =>
  trackEvent(name, { ...params, label });

export const LocationPermissionService = {
  async requestAuthorization(label: string): Promise<boolean> {
    const { authorized } = await permissionService.request(
      PERMISSION_TYPE_LOCATION,
      'useLocationPermission',
      undefined,
      true,
      labelled(label),
    );
    return authorized;
  },

  async permissionAuthorized(label: string, origin?: string): Promise<boolean> {
    const { authorized } = await permissionService.check(
      PERMISSION_TYPE_LOCATION,
      origin,
      labelled(label),
    );
    return authorized;
  },
};
