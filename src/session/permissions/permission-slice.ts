/*
 * Keeps permission statuses by common name, merging each update so that names it leaves out keep
 * their last value, and tells whether location and notifications are permitted.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { isPermissionAuthorized, PERMISSION_STATUS_UNDETERMINED } from './constants';
import type { PermissionState, StateWithPermissions } from './types';

export const PERMISSION_UPDATE = 'PERMISSION/UPDATE';

const initialPermissionState: PermissionState = { location: PERMISSION_STATUS_UNDETERMINED };

export const updatePermission = createAction<PermissionState>(PERMISSION_UPDATE);

export const permissionReducer = createReducer(initialPermissionState, (builder) => {
  builder.addCase(updatePermission, (state, { payload }) => ({ ...state, ...payload }));
});

export function hasPermissionLocation({ permission }: Pick<StateWithPermissions, 'permission'>) {
  return isPermissionAuthorized(permission.location);
}

export function hasPermissionNotification({
  permission,
}: Pick<StateWithPermissions, 'permission'>) {
  // A status not yet read counts as permitted: the initial state has no notification key and gives
  // true, while a stored 'denied' gives false.
  return !permission.notification || isPermissionAuthorized(permission.notification);
}
