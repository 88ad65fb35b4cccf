/*
 * Draws one nearby partner as a card of fixed size, with the logo, name and distance above and the
 * action below. PartnerCard hands the partner, the loading state and the press handler on to
 * BottomCard, which picks a label, a button or nothing. Card and button share one handler, so a
 * press on either does the same. The shimmer uses the same box and so takes up the same space.
 */
import { Avatar, Box, Button, Skeleton, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useTabTexts } from '../texts';
import type { NearbyPartnerFragment } from './documents.generated';

/**
 * Exported so that a list can work out its layout from the same numbers that size the card.
 */
export const PartnerCardSizes = { HORIZONTAL_SIZE: 152, VERTICAL_SIZE: 220 } as const;

/** Less padding, because the card is narrow and some languages have a label of two words. */
const TIGHT = { paddingHorizontal: 8 };

const card = {
  width: PartnerCardSizes.HORIZONTAL_SIZE,
  height: PartnerCardSizes.VERTICAL_SIZE,
  alignItems: 'center',
  justifyContent: 'space-between',
  ph: 'xsmall',
  pv: 'small',
  bRadius: 'regular',
  elevation: 'medium',
} as const;

interface BottomCardProps {
  partner: NearbyPartnerFragment;
  loading: boolean;
  onPress: () => void;
}

function BottomCard({
  partner: { name, isInUserPlan, cardButton },
  loading,
  onPress,
}: BottomCardProps) {
  const { t, say } = useTabTexts();
  // Only an explicit false counts as outside the plan. A null or missing value keeps the partner
  // open for check-in. This comes before the loading check, so such a partner never shows a
  // spinner.
  if (isInUserPlan === false) {
    return (
      <Text.Overline
        bold
        pv="xxsmall"
        color="text.secondary"
        textAlign="center"
        accessibilityHint={t('accessibility.button_checkin_desabled_hint', { company: name })}
      >
        {t('walkin.card.disabled_label.not_in_your_plan')}
      </Text.Overline>
    );
  }
  // Without a button from the server the space stays empty, except during loading, when the button
  // is needed to show the progress. Its text is then the app's own, which also stands in when the
  // server's label is missing or empty.
  if (!cardButton && !loading) return null;
  return (
    <Button.Outline
      small
      full
      numberOfLines={1}
      loading={loading}
      testID="button-partner"
      accessibilityHint={t('accessibility.button_checkin_hint', { company: name })}
      onPress={onPress}
      style={TIGHT}
    >
      {(!loading && say(cardButton?.label)) || t('spotlight.checkin_button')}
    </Button.Outline>
  );
}

/**
 * A partner outside the plan gets a grey card that can't be pressed. One that is merely without a
 * button still reacts to a press on the card. The position is spoken from one: index 0 of 5 is
 * read as 1 of 5. When there is no distance, the label of the upper part is the name alone.
 */
export function PartnerCard({
  index,
  total,
  ...bottom
}: BottomCardProps & { index: number; total: number }) {
  const { t } = useTabTexts();
  const { name, logo, distance, isInUserPlan } = bottom.partner;
  const isOutside = isInUserPlan === false;
  return (
    <Pressable
      role="group"
      testID="partner-card"
      disabled={isOutside}
      accessibilityLabel={t('accessibility.list_item', {
        company: name,
        actual: index + 1,
        quantity: total,
      })}
      onPress={bottom.onPress}
      style={({ pressed }) => ({ opacity: pressed ? 0.85 : 1 })}
    >
      <Box {...card} bg={isOutside ? 'elements.backgroundAndDisabled' : 'white'}>
        <Box
          accessible
          role="group"
          alignItems="center"
          pt="xxxsmall"
          gap="xxsmall"
          accessibilityLabel={
            distance
              ? t('accessibility.list_item_title', {
                  company: name,
                  distance: distance.replace('m', '').trim(),
                })
              : name
          }
        >
          <Avatar src={logo} />
          <Box height="xxlarge" justifyContent="center">
            <Text.Body1
              bold
              lineHeight="small"
              numberOfLines={2}
              textAlign="center"
              color={isOutside ? 'deep' : 'stamina'}
            >
              {name}
            </Text.Body1>
          </Box>
          <Text.Caption color="text.secondary">{distance}</Text.Caption>
        </Box>
        <BottomCard {...bottom} />
      </Box>
    </Pressable>
  );
}

/**
 * Spreads the same `card` values as the real one, so a change of size or padding there reaches the
 * placeholder as well.
 */
export const PartnerCardShimmer = () => (
  <Box {...card} bg="white">
    <Skeleton width={48} height={48} />
    <Skeleton type="text" variant="overline" width="xhuge" />
    <Skeleton type="text" variant="overline" width="xxxlarge" />
    <Skeleton type="text" variant="overline" width="xlarge" />
    <Skeleton type="text" width="xhuge" />
  </Box>
);
