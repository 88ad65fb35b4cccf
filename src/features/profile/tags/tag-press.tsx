import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '@/components/result-item';

/** Makes a tag high enough to be pressed. */
export function TagPress(props: ComponentProps<typeof PressableOpacity>) {
  return <PressableOpacity style={styles.reach} {...props} />;
}

const styles = StyleSheet.create({ reach: { minHeight: 44, justifyContent: 'center' } });
