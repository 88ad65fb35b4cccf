import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

interface SlidingPanelProps {
  isOpen: boolean;
  height: number;
  style?: ViewStyle;
  backdropColor: string;
  /** The part at the top that a finger can drag the panel down by. */
  grip: ReactNode;
  children: ReactNode;
  /** The member asks to close: a press beside the panel, or the escape key. */
  onLeave?: () => void;
  /** Also a way to leave; called when the panel has slid out of sight. Without it nothing drags. */
  onDraggedOut?: () => void;
  /** The panel has slid out because `isOpen` went off. */
  onClosed: () => void;
}

/** A panel at the bottom of its parent that slides up over a dimmed ground and follows a finger. */
export type SlidingPanel = (props: SlidingPanelProps) => ReactNode;
