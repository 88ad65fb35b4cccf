import type { ComponentPropsWithRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNivra } from '@/design-system/theme';
import { Pressable } from '@/platform/press-guard';

const HEIGHT = 58;

export function TabContainer(props: ComponentPropsWithRef<typeof View>) {
  const { bottom } = useSafeAreaInsets();
  const { colors } = useNivra();
  return (
    <View
      role="tablist"
      testID="TabContainer"
      {...props}
      style={[
        styles.container,
        { height: HEIGHT + bottom, paddingBottom: bottom, backgroundColor: colors.white },
      ]}
    />
  );
}

export function TabItem(props: ComponentPropsWithRef<typeof Pressable>) {
  return <Pressable role="tab" {...props} style={styles.item} />;
}

/** The red dot on a tab. */
export function NotificationBadge() {
  const { colors } = useNivra();
  return (
    <View
      testID="notification-badge"
      style={[styles.badge, { backgroundColor: colors.primary, borderColor: colors.white }]}
    />
  );
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    width: '100%',
    boxShadow: '0px -2px 16px 0px rgba(28, 20, 67, 0.1)',
  },
  item: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    // In a browser, a press would leave the text cursor in the title. When the title is covered,
    // the browser looks for the cursor's place again in every frame.
    userSelect: 'none',
  },
  badge: {
    position: 'absolute',
    top: 6,
    left: '50%',
    marginLeft: 8,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1.5,
    zIndex: 1,
  },
});
