/*
 * Draws a modal in one of three ways, chosen by the place that the context gives. Without a place
 * it opens a system window, with "here" it fills its parent, and with a function it hands its
 * window to the enclosing one, which draws it above its own content. The content of each window
 * provides that function to the modals inside it, so windows can nest.
 */
import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import { StyleSheet, Modal as SystemModal, View } from 'react-native';
import { onBackPress } from '../back-button';
import { Question } from '../press-guard';
import type * as Contract from './types';
import { useWindow } from './use-window';

export type { ModalProps } from './types';
export { useIsScreenInFront } from './use-window';

/** Where a `Modal` is drawn that lies within a window: in its own place, or above all of the window. */
const PlaceContext = createContext<'here' | ((window: ReactNode) => void) | undefined>(undefined);

export const OwnWindow: Contract.OwnWindow = ({ children }) => (
  <PlaceContext value="here">{children}</PlaceContext>
);

function Content({ children }: { children: ReactNode }) {
  // The inner window is drawn beside the covered view, not inside it, so `aria-hidden` on that
  // view doesn't hide the window too.
  const [above, setAbove] = useState<ReactNode>(null);
  return (
    <>
      <View aria-hidden={above !== null} style={StyleSheet.absoluteFill}>
        <PlaceContext value={setAbove}>
          <Question>{children}</Question>
        </PlaceContext>
      </View>
      {above}
    </>
  );
}

/** The longest that a window takes to open. */
const OPENING_MS = 1000;

/**
 * An iPhone that is told to close a window while it still opens does nothing, and keeps it for ever.
 * So a window that is no longer wanted stays until it has opened.
 */
function useOpening(isWanted: boolean) {
  // A window that is unwanted while opening stays in that phase until `endOpening` makes it
  // "open"; the next render then turns it "away". If it is wanted again before that, it just goes
  // on opening.
  const [phase, setPhase] = useState<'away' | 'opening' | 'open'>('away');
  if (isWanted && phase === 'away') setPhase('opening');
  if (!isWanted && phase === 'open') setPhase('away');
  const isLate = !isWanted && phase === 'opening';

  // Ends the wait if the window never reports that it was shown, 1000 ms after it stopped being
  // wanted.
  useEffect(() => {
    if (!isLate) return;
    const timer = setTimeout(() => setPhase('away'), OPENING_MS);
    return () => clearTimeout(timer);
  }, [isLate]);

  return { isOpening: phase === 'opening', endOpening: () => setPhase('open') };
}

function SystemWindow({ children, ...props }: Contract.ModalProps) {
  const isShown = useWindow(props);
  const { isOpening, endOpening } = useOpening(isShown);
  return (
    <SystemModal
      {...props}
      visible={isShown || isOpening}
      onShow={() => {
        endOpening();
        props.onShow?.();
      }}
    >
      <Content>{children}</Content>
    </SystemModal>
  );
}

function WindowInPlace({ children, ...props }: Contract.ModalProps) {
  const isShown = useWindow(props);
  const close = useEffectEvent(() => {
    props.onRequestClose?.();
    return true;
  });
  const tellShown = useEffectEvent(() => props.onShow?.());
  // Depends on `isShown` alone: the effect events read the newest props, so changed callbacks
  // neither repeat `onShow` nor register the back key again.
  useEffect(() => {
    if (!isShown) return;
    tellShown();
    return onBackPress(() => close());
  }, [isShown]);

  if (!isShown) return null;
  return (
    <View accessibilityViewIsModal aria-label={props['aria-label']} style={StyleSheet.absoluteFill}>
      <Content>{children}</Content>
    </View>
  );
}

function WindowAbove({
  draw,
  ...props
}: Contract.ModalProps & { draw: (window: ReactNode) => void }) {
  const { visible = true } = props;
  // Has no dependency list, so each render passes the newest props and children to the outer
  // window.
  useLayoutEffect(() => {
    if (visible) draw(<WindowInPlace {...props} />);
  });
  // Kept apart from the effect above, so that the outer window is cleared when this one hides or
  // unmounts, not on each redraw.
  useLayoutEffect(() => (visible ? () => draw(null) : undefined), [visible, draw]);
  return null;
}

export const Modal: Contract.Modal = (props) => {
  const place = use(PlaceContext);
  if (!place) return <SystemWindow {...props} />;
  return place === 'here' ? <WindowInPlace {...props} /> : <WindowAbove {...props} draw={place} />;
};
