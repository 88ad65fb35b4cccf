/*
 * Shares whether the location sheet is open, through one context for the value and one for its
 * setter. React keeps the setter's identity, so a component that reads just the setter does not
 * render again when the value changes.
 */
import { createContext, type ReactNode, use, useState } from 'react';

const VisibleContext = createContext(false);
/**
 * Outside the provider the setter does nothing and the sheet reads as closed.
 */
const SetVisibleContext = createContext<(isVisible: boolean) => void>(() => {});

/** Lets components open the location sheet, without rendering them when it opens. */
export function LocationBarProvider({ children }: { children: ReactNode }) {
  const [isVisible, setVisible] = useState(false);
  return (
    <SetVisibleContext value={setVisible}>
      <VisibleContext value={isVisible}>{children}</VisibleContext>
    </SetVisibleContext>
  );
}

export const useBottomSheetVisible = () => use(VisibleContext);
export const useSetBottomSheetVisible = () => use(SetVisibleContext);
