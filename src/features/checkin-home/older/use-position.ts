import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { useCheckInLocation } from '@/features/checkin';
import {
  geolocation,
  IDLE,
  PENDING,
  type PositionError,
  type PositionRecord,
  REJECT,
  RESOLVED,
} from '@/session/permissions';
import { useConfig } from '@/store';

interface PositionState {
  status: typeof IDLE | typeof PENDING | typeof RESOLVED | typeof REJECT;
  coords: { lat: number; lng: number; accuracy: number; mocked: boolean; provider?: string } | null;
  error: Partial<PositionError> | null;
}

type Action =
  | { type: 'SET_POSITION/request' }
  | { type: 'SET_POSITION/success'; payload: PositionState['coords'] }
  | { type: 'SET_POSITION/error'; payload: Partial<PositionError> };

function positionReducer(state: PositionState, action: Action): PositionState {
  switch (action.type) {
    case 'SET_POSITION/request':
      return { ...state, status: PENDING, error: null };
    case 'SET_POSITION/success':
      return { status: RESOLVED, coords: action.payload, error: null };
    case 'SET_POSITION/error':
      return { status: REJECT, coords: null, error: action.payload };
  }
}

/** The device's position as state. It is also stored as the last known position. */
export function usePosition(options?: { watch?: boolean }) {
  const watch = options?.watch;
  const interval = useConfig('exploreWatchPositionInterval');
  const [position, dispatch] = useReducer(positionReducer, {
    status: IDLE,
    coords: null,
    error: null,
  });
  const watchId = useRef<number>(undefined);
  const { getLocation } = useCheckInLocation();

  function succeed({ position: { coords, mocked, provider } }: { position: PositionRecord }) {
    const { latitude: lat, longitude: lng, accuracy } = coords;
    dispatch({ type: 'SET_POSITION/success', payload: { lat, lng, accuracy, mocked, provider } });
  }
  const fail = (payload: Partial<PositionError>) =>
    dispatch({ type: 'SET_POSITION/error', payload });

  async function getCurrentPosition() {
    dispatch({ type: 'SET_POSITION/request' });
    const { position, error } = await getLocation();
    if (position) succeed({ position });
    else fail(error);
  }

  function watchPosition() {
    dispatch({ type: 'SET_POSITION/request' });
    watchId.current = geolocation.watch(succeed, fail, { interval });
  }

  function clearWatch() {
    if (watchId.current !== undefined) geolocation.clear(watchId.current);
    watchId.current = undefined;
  }

  const start = useEffectEvent(watchPosition);
  const stop = useEffectEvent(clearWatch);
  useEffect(() => {
    if (watch) start();
    return () => stop();
  }, [watch]);

  return { position, getCurrentPosition, watchPosition, clearWatch };
}
