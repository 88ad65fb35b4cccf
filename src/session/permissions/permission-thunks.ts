/*
 * Joins the permission service to the store and to navigation. readPermissions and
 * requestPermission put the device's answer into the permission state. getPermission builds on
 * both and reads first, so that a blocked permission leads to the settings alert instead of an
 * immediate request. A grant is tracked and followed by the optional redirect.
 */
import type { RouteName } from '@/navigation/routes';
import type { DevicePermissionStatus } from '@/platform/permissions';
import { NavigationService, toDestination } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import {
  createPermissionsObject,
  getPermissionCommonName,
  getPermissionValue,
  isPermissionAuthorized,
  PERMISSION_STATUS_BLOCKED,
  PERMISSION_STATUS_UNAVAILABLE,
  PERMISSION_TYPE_LOCATION,
} from './constants';
import { getPosition } from './geolocation-slice';
import { permissionService, settingsAlert } from './permission-service';
import { updatePermission } from './permission-slice';
import type { PermissionStatus, PermissionThunk } from './types';

export function readPermissions(
  types: readonly string[],
): PermissionThunk<Promise<Record<string, DevicePermissionStatus>>> {
  return async (dispatch) => {
    const { permissions, statuses } = await permissionService.checkMultiple(types);
    dispatch(updatePermission(permissions));
    return statuses;
  };
}

export function requestPermission(type: string): PermissionThunk<Promise<PermissionStatus>> {
  return async (dispatch) => {
    // The dispatch follows the awaited request, so a failing device call leaves the stored status
    // as it was and the caller gets 'unavailable'.
    try {
      trackEvent('permission_requested', { permission_name: getPermissionCommonName(type) });
      const { result } = await permissionService.request(type);
      dispatch(updatePermission(createPermissionsObject({ [type]: result })));
      return getPermissionValue(result);
    } catch {
      return PERMISSION_STATUS_UNAVAILABLE;
    }
  };
}

interface GetPermissionOptions {
  redirectRouteName?: RouteName;
  redirectRouteParams?: Record<string, unknown>;
  permissionType: string;
  tracking?: { origin?: string } & Record<string, unknown>;
}

/**
 * A request that ends in a navigation. Resolves to whether the member granted it, or to nothing
 * while the alert of a blocked permission is still showing.
 */
export function getPermission({
  redirectRouteName,
  redirectRouteParams = {},
  permissionType,
  tracking = {},
}: GetPermissionOptions): PermissionThunk<Promise<boolean | undefined>> {
  const permission_name = getPermissionCommonName(permissionType);
  // The tracking fields are spread last, so a permission_name among them would win.
  const info = { permission_name, ...tracking };
  const redirect = () => {
    // Without a route name, or when toDestination yields nothing, the redirect does nothing.
    const destination = redirectRouteName && toDestination(redirectRouteName, redirectRouteParams);
    if (destination) NavigationService.navigate(destination);
  };

  return async (dispatch) => {
    const statuses = await dispatch(readPermissions([permissionType]));
    if (statuses[permissionType] === PERMISSION_STATUS_BLOCKED) {
      trackEvent('permission_retried', info);
      // Runs when the alert's cancel button is pressed, after getPermission has already resolved
      // to undefined. It asks the device again, so a permission granted in the settings meanwhile
      // still leads to the redirect; with other answers there is none.
      settingsAlert({ permission_name }, async () => {
        if (!isPermissionAuthorized(await dispatch(requestPermission(permissionType)))) return;
        trackEvent('permission_accepted', info);
        redirect();
      });
      return undefined;
    }

    if (!isPermissionAuthorized(await dispatch(requestPermission(permissionType)))) {
      trackEvent('permission_denied', info);
      // A refusal does not hold up the walkthrough: it moves on to the route although the result
      // is false, while other origins stay where they are.
      if (tracking.origin === 'walkthrough') redirect();
      return false;
    }

    // requestPermission has already stored 'authorized', so getPosition passes its own permission
    // check. Its answer arrives through callbacks, so the redirect does not wait for a position.
    if (permissionType === PERMISSION_TYPE_LOCATION) dispatch(getPosition());
    trackEvent('permission_accepted', info);
    redirect();
    return true;
  };
}
