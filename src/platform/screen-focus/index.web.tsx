/*
 * Ties each screen to one place, kept in state and handed down by context: coming to the front
 * enters it, and the hooks report names and step changes to it.
 */
import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useEffect, useRef, useState } from 'react';
import { useArrival } from '../press-guard';
import { createPlace } from './place.web';
import type * as Contract from './types';

export { dropCaret, restoreFocus } from './place.web';

const PlaceContext = createContext<ReturnType<typeof createPlace> | undefined>(undefined);

export const ScreenFocus: Contract.ScreenFocus = ({ children }) => {
  const frame = useRef<HTMLDivElement>(null);
  const start = useRef<HTMLDivElement>(null);
  const [place] = useState(createPlace);
  const isInFront = useIsFocused();

  useEffect(() => {
    // Hands React the function from `enter` as cleanup, so the place is left when the screen loses
    // the front or unmounts.
    if (isInFront && frame.current && start.current)
      return place.enter(frame.current, start.current);
  }, [isInFront, place]);

  return (
    <PlaceContext value={place}>
      <div ref={frame} inert={!isInFront} style={{ display: 'contents' }}>
        <div ref={start} tabIndex={-1} style={{ position: 'absolute' }} />
        {children}
      </div>
    </PlaceContext>
  );
};

export const useScreenName: Contract.UseScreenName = (name) => {
  const place = use(PlaceContext);
  // On mount this runs before the effect of the `ScreenFocus` around it, so `enter` already finds
  // the name.
  useEffect(() => {
    if (name) place?.setName(name);
  }, [place, name]);
};

export const useScreenStep: Contract.UseScreenStep = (step) => {
  useArrival(step);
  const place = use(PlaceContext);
  const shown = useRef(step);
  useEffect(() => {
    // Equal on mount, so a screen that opens at step 1 starts nothing; going on to 2 does.
    if (step === shown.current) return;
    shown.current = step;
    place?.startStep();
  }, [place, step]);
};
