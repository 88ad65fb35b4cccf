import { useState } from 'react';
import { useAppSelector } from '@/store';
import type { Coordinates } from './page-address';

/**
 * The position that the page is loaded with. Each new one loads the page again, so a member on the
 * move keeps the first, or half a form would be lost at every corner. `renew` lets the next one in.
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
