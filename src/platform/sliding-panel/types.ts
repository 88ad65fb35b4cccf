import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

interface SlidingPanelProps {
  isOpen: boolean;
  height: number;
  style?: ViewStyle;
  backdropColor: string;
  /** The part at the top by which the panel can be dragged down. */
  grip: ReactNode;
  children: ReactNode;
  /** Called when the member presses beside the panel. */
  onLeave?: () => void;
  /**
   * Called when the member has dragged the panel out of sight. Without it the panel can't be
   * dragged.
   */
  onDraggedOut?: () => void;
  /** Called when the panel has slid out after `isOpen` became false. */
  onClosed: () => void;
}

/** A panel that slides up from the lower edge of its parent, over a dimmed background. */
export type SlidingPanel = (props: SlidingPanelProps) => ReactNode;
