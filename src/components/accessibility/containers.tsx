import { View, type ViewProps } from 'react-native';

/** A screen reader reads its content as one element. */
export function AccessibleContainer(props: ViewProps) {
  return <View accessible {...props} />;
}

/** Hidden from screen readers: for decoration, and for what another element says already. */
export function InaccessibleContainer(props: ViewProps) {
  return <View aria-hidden {...props} />;
}
