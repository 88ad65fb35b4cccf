import { createContext, type ReactNode, use, useState } from 'react';

const VisibleContext = createContext(false);
const SetVisibleContext = createContext<(isVisible: boolean) => void>(() => {});

/** Lets any control of the screen open the location sheet, without drawing again when it opens. */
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
