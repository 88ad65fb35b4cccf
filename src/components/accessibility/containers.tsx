import { View, type ViewProps } from 'react-native';

/** Is read as one element, also where what lies around it is none. */
export function AccessibleContainer(props: ViewProps) {
  return <View accessible {...props} />;
}

/** Is drawn but never read: decoration, and what something else says already. */
export function InaccessibleContainer(props: ViewProps) {
  return <View aria-hidden {...props} />;
}
