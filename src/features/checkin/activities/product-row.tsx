import { Pressable, StyleSheet } from 'react-native';
import { TranslationText } from '@/components/texts';
import { findIcon, icons } from '@/design-system/assets';
import { Box, Icon, Tag, Text } from '@/design-system/kit';
import type { WalkInProduct } from './read-partner';

export function ProductRow({ product, onPress }: { product: WalkInProduct; onPress(): void }) {
  const { name, enabled, restriction, group } = product;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!enabled}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Box flex={1} alignItems="flex-start" gap="xxxsmall">
        {group && (
          <Box flexDirection="row" alignItems="center" gap="xxxsmall">
            <Icon as={findIcon(group.icon) ?? icons.CheckedFull} size="small" fill="medium" />
            <TranslationText
              as={Text.Tiny}
              namespace="product_restrictions"
              label={group.title}
              color="medium"
            />
          </Box>
        )}
        <Text.Body1 bold={enabled} color={enabled ? 'text.primary' : 'text.secondary'}>
          {name}
        </Text.Body1>
        {restriction && (
          <TranslationText
            as={Tag}
            small
            variant="attention"
            namespace="partner_page"
            label={restriction}
          />
        )}
      </Box>
      {enabled && <Icon as={icons.ChevronRight} size="large" fill="primary" />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingVertical: 16 },
  pressed: { opacity: 0.75 },
});
