import { View, type ViewProps } from 'react-native';

/** A screen reader reads its content as one element. */
export function AccessibleContainer(props: ViewProps) {
  return <View accessible {...props} />;
}

/**
 * Screen readers on phones skip it, because another element says the same. In a browser it stays
 * readable, because the keyboard reaches the controls in it.
 */
export function UnreadOnPhones(props: ViewProps) {
  return (
    <View accessibilityElementsHidden importantForAccessibility="no-hide-descendants" {...props} />
  );
}

/** Hidden from screen readers: for decoration, and for what another element says already. */
export function InaccessibleContainer(props: ViewProps) {
  return <View aria-hidden {...props} />;
}
