import { type Ref, useImperativeHandle, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { accessibility } from '@/platform/accessibility';

export interface A11yHandle {
  /** Moves the screen reader to this element. */
  focus(): void;
}

interface IndexProps extends ViewProps {
  index: number;
  ref?: Ref<A11yHandle>;
}

/**
 * Screen readers follow the order in which elements are drawn, so the indexes have to count up the
 * way the elements stand.
 */
function Index({ index, ref, ...others }: IndexProps) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    focus: () => {
      if (view.current) accessibility.focus(view.current);
    },
  }));
  return <View {...others} ref={view} />;
}

const Group = (props: ViewProps) => <View {...props} />;

/** A sequence of blocks that the screen reader visits one after the other. */
export const A11y = { Order: Group, Index, Group };
