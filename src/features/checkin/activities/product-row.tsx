/*
 * Draws one product as a pressable row: the group, if there is one, then the name and a tag for a
 * restriction. A product that is not enabled cannot be pressed and has no chevron. The restriction
 * and the group's title pass through translate, while the name is drawn as it came.
 */
import { StyleSheet } from 'react-native';
import { useCorrectTranslation } from '@/components/texts';
import { findIcon, icons } from '@/design-system/assets';
import { Box, Icon, Tag, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useConfig } from '@/store/use-config';
import type { WalkInProduct } from './read-partner';

export function ProductRow({ product, onPress }: { product: WalkInProduct; onPress(): void }) {
  const { name, enabled, group } = product;
  const { translate } = useCorrectTranslation(
    ['partner_page', 'product_restrictions'],
    useConfig('enjoymentFtdWalkinPartnerPage'),
  );
  // The tag depends on this text and not on enabled, so an enabled product with a restriction
  // shows both the tag and the chevron.
  const restriction = translate(product.restriction);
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
            <Text.Tiny color="medium">{translate(group.title, 'product_restrictions')}</Text.Tiny>
          </Box>
        )}
        <Text.Body1 bold={enabled} color={enabled ? 'text.primary' : 'text.secondary'}>
          {name}
        </Text.Body1>
        {restriction ? (
          <Tag small variant="attention">
            {restriction}
          </Tag>
        ) : null}
      </Box>
      {enabled && <Icon as={icons.ChevronRight} size="large" fill="primary" />}
    </Pressable>
  );
}

/**
 * minHeight is only a lower bound, which lets the row grow when group, name and tag are stacked.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingVertical: 16 },
  pressed: { opacity: 0.75 },
});
