/*
 * Shows one usage restriction: icon, title and subtitle, then either a tag or a progress bar with
 * what remains. The server's texts go through `wordsOf`, and `Counter` receives its words ready
 * for display.
 */
import { InaccessibleContainer } from '@/components/accessibility';
import { findIcon } from '@/design-system/assets';
import { Box, Icon, Progress, Tag, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { wordsOf } from '../core/server-records';
import type { UsageGroupFragment } from './documents.generated';

/**
 * Screen readers get one progress bar, described by the remaining amount, and the drawn parts are
 * hidden so that nothing is read twice. The bar changes its colour when the limit is reached: 2/3
 * is `secondary`, 3/3 is `hope`.
 */
function Counter({
  quantity,
  limit,
  remaining,
}: {
  quantity: number;
  limit: number;
  remaining: string;
}) {
  return (
    <Box
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={remaining}
      aria-valuemin={0}
      aria-valuemax={limit}
      aria-valuenow={quantity}
      mt="xxsmall"
    >
      <InaccessibleContainer>
        <Box flexDirection="row" alignItems="center" gap="xsmall" mb="xxsmall">
          <Box flex={1}>
            <Progress
              value={quantity}
              max={limit}
              variant={quantity >= limit ? 'hope' : 'secondary'}
            />
          </Box>
          <Text.Caption color="text.secondary">{[quantity, limit].join('/')}</Text.Caption>
        </Box>
        <Text.Body2 bold numberOfLines={2}>
          {remaining}
        </Text.Body2>
      </InaccessibleContainer>
    </Box>
  );
}

interface ItemProps {
  group: UsageGroupFragment;
  /** From 1. */
  index: number;
  /**
   * How many groups there are, so that a screen reader can tell the place of this one among them.
   */
  count: number;
}

export function RestrictionGroupItem({ group, index, count }: ItemProps) {
  const { t } = useTranslation('product_restrictions');
  const { title, subtitle, tag, remaining, counters } = group;
  const icon = findIcon(group.icon);
  // Just the first counter is drawn. A missing or empty list gives undefined, and then there is no
  // bar.
  const counter = counters?.[0];
  // Spoken after the title but not shown, as the position is visible on the screen anyway.
  const place = t('accessibility.usage_restrictions.title', { index, count });

  // A tag takes precedence over the counter, even if both are sent. The counter needs the
  // remaining text as well, because that text is its only label for screen readers.
  return (
    <Box gap="xxsmall" ph="medium" testID={`usage-${group.type}`}>
      <Box flexDirection="row" alignItems="center" gap="xxsmall">
        {icon && <Icon aria-hidden as={icon} size="large" fill="secondary" />}
        <Text.H5
          accessibilityRole="header"
          accessibilityLabel={wordsOf(t, title) + place}
          numberOfLines={2}
          flex={1}
        >
          {wordsOf(t, title)}
        </Text.H5>
      </Box>
      <Text.Body2 color="text.secondary" numberOfLines={2}>
        {wordsOf(t, subtitle)}
      </Text.Body2>
      {tag && (
        <Tag aria-hidden small variant="informative" alignSelf="flex-start">
          {wordsOf(t, tag)}
        </Tag>
      )}
      {!tag && remaining && counter && <Counter {...counter} remaining={wordsOf(t, remaining)} />}
    </Box>
  );
}
