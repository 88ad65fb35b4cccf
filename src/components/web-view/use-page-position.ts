import { useState } from 'react';
import { useAppSelector } from '@/store';
import type { Coordinates } from './page-address';

/**
 * The position that goes into the page's address. It stays the same while the member moves, because
 * a new address loads the page again and empties its forms. `renew` takes the next position.
 */
export function usePagePosition() {
  const known = useAppSelector(({ geolocation }) => geolocation.position);
  const [isAwaited, setAwaited] = useState(true);
  const [held, setHeld] = useState<typeof known>();
  const [position, setPosition] = useState<Coordinates>();
  if (isAwaited && known && 'status' in known && known !== held) {
    setAwaited(false);
    setHeld(known);
    setPosition(known.coords);
  }
  return { position, renew: () => setAwaited(true) };
}
