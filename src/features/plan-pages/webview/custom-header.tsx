/*
 * Colours the top of a web page screen: the status bar on Android and, for the gradient style, a
 * band that fades out downwards. The keys of `statusBarColor` are the full set of styles, and both
 * the type and the guard derive from them, so a new style starts there.
 */
import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar, StyleSheet, View } from 'react-native';
import { os } from '@/platform/os';

export const statusBarColor = { default: '#ffffff', gradient: '#F4EDE1' } as const;

export type HeaderStyle = keyof typeof statusBarColor;

export function isStatusBarColor(style: unknown): style is HeaderStyle {
  return typeof style === 'string' && Object.hasOwn(statusBarColor, style);
}

/** Continues the page's colour behind the status bar. */
export function CustomHeader({ customHeaderStyle }: { customHeaderStyle: HeaderStyle }) {
  // A screen beneath another one can stay mounted, so only the focused one sets the status bar.
  const isFocused = useIsFocused();
  return (
    <View testID="custom-header" style={styles.header}>
      {os === 'android' && isFocused && (
        <StatusBar backgroundColor={statusBarColor[customHeaderStyle]} barStyle="dark-content" />
      )}
      {customHeaderStyle === 'gradient' && (
        <LinearGradient
          testID="gradient-header"
          colors={['rgba(244, 237, 225, 1)', 'rgba(255, 255, 255, 0)']}
          style={styles.band}
        />
      )}
    </View>
  );
}

/**
 * The header lies outside the layout and ignores touches, so it neither moves the page nor blocks
 * it.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  band: { height: 200 },
});
