export * from './constants';
export {
  GeolocationService,
  geolocation,
  lastKnownLocation,
  ORIGIN_GET_POSITION,
  ORIGIN_WATCH_POSITION,
} from './geolocation-service';
export * from './geolocation-slice';
export { LastKnownLocationService } from './last-known-location';
export { LocationPermissionService } from './location-permission-service';
export { permissionService, settingsAlert } from './permission-service';
export {
  hasPermissionLocation,
  hasPermissionNotification,
  PERMISSION_UPDATE,
  permissionReducer,
  updatePermission,
} from './permission-slice';
export { getPermission, readPermissions, requestPermission } from './permission-thunks';
export type { PositionError, PositionRecord } from './types';
