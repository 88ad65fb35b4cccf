/*
 * Holds one position in memory and answers from it while it is recent enough, otherwise asking the
 * geolocation service for a new one. The service writes its successes back through set, so get
 * stores nothing itself.
 */
import type { GeolocationService } from './geolocation-service';
import type { PositionRecord } from './types';

/** The last position, reused as long as a caller's time-to-live allows. */
export class LastKnownLocationService {
  private static instance: LastKnownLocationService | undefined;

  private position: PositionRecord | undefined;
  private geolocation: GeolocationService | undefined;

  static getInstance() {
    LastKnownLocationService.instance ??= new LastKnownLocationService();
    return LastKnownLocationService.instance;
  }

  setGeolocationService(service: GeolocationService) {
    this.geolocation = service;
  }

  set(position: PositionRecord) {
    this.position = position;
  }

  reset() {
    this.position = undefined;
  }

  /** Without a positive time-to-live a position of any age is valid. */
  isTTLValid(ttl?: number) {
    if (!this.position) return false;
    // The limit is inclusive: with a ttl of 60000, a position 60000 ms old is valid and one of
    // 60001 ms is not.
    return ttl && ttl > 0 ? Date.now() - this.position.timestamp <= ttl : true;
  }

  async get(ttl?: number): Promise<PositionRecord> {
    if (this.position && this.isTTLValid(ttl)) return this.position;
    const { geolocation } = this;
    if (!geolocation) {
      throw new Error('[LastKnownLocationService]: illegal state for getting location');
    }
    return new Promise((resolve, reject) => {
      // The service calls set before this callback, so the holder is up to date when the promise
      // resolves.
      geolocation.get(({ position }) => resolve(position), reject);
    });
  }
}
