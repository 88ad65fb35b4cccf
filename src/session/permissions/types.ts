import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { DevicePermissionStatus } from '@/platform/permissions';

/** "authorized", or the device's own status word unchanged. */
export type PermissionStatus =
  Exclude<DevicePermissionStatus, 'granted'> | 'authorized' | 'restricted' | 'undetermined';

/** Status by common name, "location" for example. */
export type PermissionState = Readonly<Record<string, PermissionStatus>>;

export interface PositionRecord {
  coords: { latitude: number; longitude: number; accuracy: number };
  mocked: boolean;
  /** When the app received the fix, by the clock of the device. */
  timestamp: number;
  status: 'resolved';
  provider: string | undefined;
}

export interface PositionError {
  code: number;
  message: string;
  /** The device's name for the code; empty for a code without one. */
  type: string;
}

export interface GeolocationState {
  status: string | null;
  watchId: number | null;
  position: PositionRecord | { coords: Record<string, never> } | null;
  isLoading: boolean;
  origin?: string;
}

export interface StateWithPermissions {
  permission: PermissionState;
  geolocation: GeolocationState;
}

export type PermissionThunk<Result = void> = ThunkAction<
  Result,
  StateWithPermissions,
  unknown,
  UnknownAction
>;

export type Track = (name: string, params?: Record<string, unknown>) => void;
