import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface SnackbarAreaProps {
  /** The height of a footer that the snack bar must not cover. */
  above?: number;
  children: ReactNode;
}

/** Shows snack bars at the lower edge. It must be the last child of the screen or sheet. */
export function SnackbarArea({ above = 0, children }: SnackbarAreaProps) {
  const insets = useSafeAreaInsets();
  const isOverTabBar = use(BottomTabBarHeightContext) !== undefined;
  const bottom = above || (isOverTabBar ? 0 : insets.bottom);
  return <View style={[styles.area, { bottom }]}>{children}</View>;
}

const styles = StyleSheet.create({
  area: { position: 'absolute', right: 0, left: 0, zIndex: 100, pointerEvents: 'box-none' },
});
