/*
 * Keeps a screen clear of the phone's notches and bars, on a background colour looked up in the
 * theme. `withSafeAreaView` does the same for a whole component, with options fixed when it is
 * wrapped.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type Edges, SafeAreaView as PlatformSafeAreaView } from 'react-native-safe-area-context';
import { resolveColor, useNivra } from '@/design-system/kit';

const EDGES = ['top', 'left', 'right', 'bottom'] as const;

type Insets = Partial<Record<(typeof EDGES)[number], boolean | number>>;

type Options = { insets?: Insets; isFullScreen?: boolean; backgroundColor?: string };

type SafeAreaViewProps = Options & {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

/**
 * Only truthy edges get through: `{ top: true, bottom: 0 }` becomes `{ top: 'additive' }`, which
 * adds the inset to the padding of that edge.
 */
function edgesOf(insets: Insets): Edges {
  return Object.fromEntries(
    EDGES.filter((edge) => insets[edge]).map((edge) => [edge, 'additive' as const]),
  );
}

export function SafeAreaView({
  insets = {},
  isFullScreen = true,
  backgroundColor = 'white',
  style,
  testID = 'SafeAreaView',
  children,
}: SafeAreaViewProps) {
  const theme = useNivra();
  // Later styles win, so the caller can replace the background, but not `flex` on a full screen.
  return (
    <PlatformSafeAreaView
      edges={edgesOf(insets)}
      style={[
        { backgroundColor: resolveColor(theme, backgroundColor) },
        StyleSheet.flatten(style),
        isFullScreen && { flex: 1 },
      ]}
      testID={testID}
    >
      {children}
    </PlatformSafeAreaView>
  );
}

export function withSafeAreaView<Props extends object>(
  Component: ComponentType<Props>,
  options: Options = {},
) {
  // The properties come after `testID`, so a caller's own one replaces it.
  const Wrapped = (props: Props) => (
    <SafeAreaView {...options}>
      <Component testID="WrappedComponent" {...props} />
    </SafeAreaView>
  );
  Wrapped.displayName = `withSafeAreaView(${Component.displayName ?? Component.name})`;
  return Wrapped;
}
