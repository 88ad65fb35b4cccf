/*
 * Builds the coded errors with which both sign-in clients reject, so that callers compare one set
 * of codes.
 */
import { CodedError } from '../coded-error';

export const statusCodes = {
  IN_PROGRESS: 'IN_PROGRESS',
  PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE',
} as const;

export const inProgress = () => new CodedError(statusCodes.IN_PROGRESS, 'Sign-in in progress');

export const noPlayServices = () =>
  new CodedError(statusCodes.PLAY_SERVICES_NOT_AVAILABLE, 'Play services not available');
