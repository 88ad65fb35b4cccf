import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useEffect, useRef, useState } from 'react';
import { useArrival } from '../press-guard';
import { createPlace } from './place.web';
import type * as Contract from './types';

export { restoreFocus } from './place.web';

const PlaceContext = createContext<ReturnType<typeof createPlace> | undefined>(undefined);

/** A browser gives the focus only to what has a place of its own on the page. */
const FRAME = {
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
} as const;

export const ScreenFocus: Contract.ScreenFocus = ({ children }) => {
  const frame = useRef<HTMLDivElement>(null);
  const [place] = useState(createPlace);
  const isInFront = useIsFocused();

  useEffect(() => {
    if (isInFront && frame.current) return place.enter(frame.current);
  }, [isInFront, place]);

  return (
    <PlaceContext value={place}>
      <div ref={frame} inert={!isInFront} style={FRAME}>
        {children}
      </div>
    </PlaceContext>
  );
};

export const useScreenName: Contract.UseScreenName = (name) => {
  const place = use(PlaceContext);
  useEffect(() => {
    if (name) place?.setName(name);
  }, [place, name]);
};

export const useScreenStep: Contract.UseScreenStep = (step) => {
  useArrival(step);
  const place = use(PlaceContext);
  const shown = useRef(step);
  useEffect(() => {
    if (step === shown.current) return;
    shown.current = step;
    place?.startStep();
  }, [place, step]);
};
