/*
 * Lists the server's banners, each with a message, an optional icon and buttons for its enabled
 * actions, as long as the feature is switched on. The buttons decide the layout: a lone primary
 * one stands beside the message, while two share a row below it.
 */
import { findIcon } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import { useConfig } from '@/store';
import { ServerButton, SpokenText } from '../../spoken-text';
import { useClassSlotDetailsActionHandler } from '../actions/use-action-handler';
import type { SlotAction, SlotFacts } from '../model';
import type { BannerSectionFieldsFragment } from './documents.generated';

type Banner = NonNullable<BannerSectionFieldsFragment['banners']>[number];

/**
 * Any other variant leaves the banner without a background and gives its icon the secondary fill.
 */
const COLOURED = ['informative', 'attention', 'success'] as const;

function BannerSection({ item, index, facts }: { item: Banner; index: number; facts: SlotFacts }) {
  const { classSlotDetailsActionHandler } = useClassSlotDetailsActionHandler(facts);
  const variant = COLOURED.find((name) => name === item.variant);
  const icon = findIcon(item.icon);
  // Gives a falsy value for a missing or disabled action, so the layout below can test the result
  // itself to know whether there is a button.
  const buttonOf = (action: SlotAction | null) =>
    action?.enabled && (
      <ServerButton
        quiet
        small
        full={false}
        text={action.label}
        onPress={classSlotDetailsActionHandler(action)}
      />
    );
  const primary = buttonOf(item.primaryAction);
  const secondary = buttonOf(item.secondaryAction);

  return (
    <Box
      mh="medium"
      mt={index === 0 ? 0 : 'xsmall'}
      p="small"
      bRadius="small"
      bg={variant && `feedback.${variant}.light`}
    >
      <Box flexDirection="row" alignItems="center" gap="xsmall">
        {icon && (
          <Icon as={icon} size="medium" fill={variant ? `feedback.${variant}.dark` : 'secondary'} />
        )}
        <Box flex={1}>
          <SpokenText as={Text.Body2} text={item.message} />
        </Box>
        {!secondary && primary}
      </Box>
      {primary && secondary && (
        <Box flexDirection="row" flexWrap="wrap" justifyContent="space-evenly" mt="xxsmall">
          {primary}
          {secondary}
        </Box>
      )}
    </Box>
  );
}

export function ClassSlotDetailsBannerSectionComponent({
  banners,
  facts,
}: {
  banners?: readonly Banner[] | null;
  facts: SlotFacts;
}) {
  // The hook must stay first in this condition. Behind the check for banners it would be skipped
  // while there are none, and React needs the same hooks in every render.
  if (!useConfig('enableClassSlotDetailsBannersSection') || !banners?.length) return null;
  return (
    <Box testID="banners-section" mb="small">
      {banners.map((item, index) => (
        <BannerSection
          key={JSON.stringify(item.message.value)}
          item={item}
          index={index}
          facts={facts}
        />
      ))}
    </Box>
  );
}
