import type { Action } from '@reduxjs/toolkit';
import { isPermissionAuthorized, PERMISSION_STATUS_UNDETERMINED } from './constants';
import type { PermissionState, StateWithPermissions } from './types';

export const PERMISSION_UPDATE = 'PERMISSION/UPDATE';

type PermissionUpdateAction = { type: typeof PERMISSION_UPDATE; payload: PermissionState };

const initialPermissionState: PermissionState = { location: PERMISSION_STATUS_UNDETERMINED };

export function updatePermission(payload: PermissionState): PermissionUpdateAction {
  return { type: PERMISSION_UPDATE, payload };
}

function isUpdate(action: Action): action is PermissionUpdateAction {
  return action.type === PERMISSION_UPDATE;
}

export function permissionReducer(
  state: PermissionState = initialPermissionState,
  action: Action,
): PermissionState {
  return isUpdate(action) ? { ...state, ...action.payload } : state;
}

export function hasPermissionLocation({ permission }: Pick<StateWithPermissions, 'permission'>) {
  return isPermissionAuthorized(permission.location);
}

export function hasPermissionNotification({
  permission,
}: Pick<StateWithPermissions, 'permission'>) {
  return !permission.notification || isPermissionAuthorized(permission.notification);
}
