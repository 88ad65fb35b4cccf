import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DIMENS } from '@/components/style-constants';
import { Divider, useNivra } from '@/design-system/kit';
import { Pressable, type PressableProps } from '@/platform/press-guard';

interface ListItemProps extends Omit<PressableProps, 'children' | 'style'> {
  divided?: boolean;
  children: ReactNode;
  onPress: () => void;
}

/** A row of the lists to choose from that stand in sheets. */
export function ListItem({ divided = false, children, ...others }: ListItemProps) {
  const { spacing } = useNivra();
  return (
    <>
      <Pressable
        {...others}
        style={({ pressed }) => [
          styles.row,
          { paddingVertical: spacing.large, paddingHorizontal: spacing.medium },
          pressed && { opacity: DIMENS.activeOpacity },
        ]}
      >
        {children}
      </Pressable>
      {divided && <Divider ml="medium" testID="divisor" />}
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
