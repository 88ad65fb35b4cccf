/*
 * Asks the device for a position, once or as a watch, and hands the answers to the caller's
 * callbacks. Both ways start a trace and end in succeed or fail, which stop it, track the outcome
 * and then call back. A success is also stored in the last-known-location holder, which in turn
 * calls get when it has nothing recent enough. The two need each other, so the module creates both
 * and joins them as it loads.
 */
import {
  type DevicePosition,
  type DevicePositionError,
  positionKit,
  type WatchPositionOptions,
} from '@/platform/position';
import { PerformanceTraces } from '@/shell/helpers';
import { logger, trackEvent } from '@/shell/reporting';
import { LastKnownLocationService } from './last-known-location';
import type { PositionError, PositionRecord } from './types';

export const ORIGIN_GET_POSITION = 'GET_POSITION';
export const ORIGIN_WATCH_POSITION = 'WATCH_POSITION';

const positionTrace = 'position_request';

type OnSuccess = (answer: { position: PositionRecord }) => void;
type OnFailure = (error: PositionError) => void;

export class GeolocationService {
  constructor(private readonly lastKnownLocation: LastKnownLocationService) {}

  get(onSuccess: OnSuccess, onFailure: OnFailure) {
    PerformanceTraces.startTracing(positionTrace);
    positionKit.getCurrentPosition(
      (position) => this.succeed(position, onSuccess),
      (error) => this.fail(error, ORIGIN_GET_POSITION, onFailure),
      {
        accuracy: { ios: 'hundredMeters' },
        enableHighAccuracy: true,
        timeout: 15000,
        maximumAge: 0,
      },
    );
  }

  /** A caller's options replace the defaults as a whole. */
  watch(
    onSuccess: OnSuccess,
    onFailure: OnFailure,
    options: WatchPositionOptions = {
      enableHighAccuracy: true,
      distanceFilter: 50,
      interval: 7500,
    },
  ) {
    // The id returned below is what clear needs to end this watch.
    PerformanceTraces.startTracing(positionTrace);
    return positionKit.watchPosition(
      (position) => this.succeed(position, onSuccess),
      (error) => this.fail(error, ORIGIN_WATCH_POSITION, onFailure),
      options,
    );
  }

  clear(watchId: number) {
    positionKit.clearWatch(watchId);
  }

  private succeed({ coords, mocked = false, provider }: DevicePosition, onSuccess: OnSuccess) {
    PerformanceTraces.stopTracing(positionTrace);
    trackEvent('position_request_succeeded', {
      isMockedPosition: String(mocked),
      positionAccuracy: coords.accuracy,
      lat: coords.latitude,
      lng: coords.longitude,
      provider,
    });
    // The timestamp is read from the app's clock on receipt, because isTTLValid later compares it
    // with Date.now().
    const position: PositionRecord = {
      coords: {
        latitude: coords.latitude,
        longitude: coords.longitude,
        accuracy: coords.accuracy,
      },
      mocked,
      timestamp: Date.now(),
      status: 'resolved',
      provider,
    };
    // Stored before the callback runs, so a caller that reads the last known position from
    // onSuccess already finds this one.
    this.lastKnownLocation.set(position);
    onSuccess({ position });
  }

  private fail({ code, message }: DevicePositionError, origin: string, onFailure: OnFailure) {
    // Searches the platform's table backwards, from the number to its name.
    const type = Object.entries(positionKit.errorCodes).find(([, known]) => known === code)?.[0];
    const error: PositionError = { code, message, type: type ?? '' };
    PerformanceTraces.stopTracing(positionTrace);
    trackEvent('position_request_failed', { origin, error: JSON.stringify(error) });
    // The level is also the name of the logger method called next, so it has to be one the logger
    // offers.
    const level = error.type === 'SETTINGS_NOT_SATISFIED' ? 'info' : 'error';
    logger[level](`GeolocationService [${origin}] ${level}`, { origin, error });
    onFailure(error);
  }
}

export const lastKnownLocation = LastKnownLocationService.getInstance();
export const geolocation = new GeolocationService(lastKnownLocation);
// The holder imports the service as a type alone, so the instance has to be supplied here. Until
// this has run, a get with no usable position throws.
lastKnownLocation.setGeolocationService(geolocation);
