/*
 * Draws the card that invites to a booking, and its shimmer for the time before there is an
 * answer. Both use the same section padding and the same `TicketFrame`, with an icon and a title
 * in the body and a button in the stub, so the layout changes little when the real card comes in.
 * Texts go as translation objects to the components that draw them.
 */
import { type ServerText, TranslationAccessibleText, TranslationText } from '@/components/texts';
import { findIcon, icons } from '@/design-system/assets';
import { Box, Button, Icon, Skeleton, Text, waiting } from '@/design-system/kit';
import { TicketFrame } from './ticket-frame';

/**
 * Shared by the card and its shimmer. Padding changed in only one of them would make the content
 * jump after loading.
 */
const section = { ph: 'medium', pt: 'large', pb: 'xlarge' } as const;

interface BookingCardProps {
  testID: string;
  title: ServerText;
  card: {
    title: ServerText;
    /**
     * The name of an icon. If none is found for it, the spa icon is drawn.
     */
    icon?: string | null;
    button?: {
      /**
       * When false, the button is still drawn, but disabled.
       */
      enabled: boolean;
      label: ServerText;
      accessibilityHint?: ServerText | null;
      onPress: () => void;
    } | null;
  };
}

export function BookingCardComponent({ testID, title, card }: BookingCardProps) {
  const { button } = card;
  return (
    <Box {...section} testID={testID}>
      <TranslationText as={Text.Body2} label={title} bold mb="xsmall" accessibilityRole="header" />
      <TicketFrame
        body={
          <>
            <Box p="xxsmall" bg="neutral" bRadius="circle">
              <Icon as={findIcon(card.icon) ?? icons.Spa} size="large" fill="relax" />
            </Box>
            <TranslationText label={card.title} bold flex={1} />
          </>
        }
        stub={
          button && (
            <TranslationAccessibleText
              as={Button.Text}
              secondary
              testID="button-booking"
              accessibilityRole="button"
              accessibilityHint={button.accessibilityHint}
              label={button.label}
              disabled={!button.enabled}
              onPress={button.onPress}
            />
          )
        }
      />
    </Box>
  );
}

/**
 * The fixed widths and heights stand in for the icon, the texts and the button, whose real sizes
 * aren't known yet. The title's skeleton sits outside the frame, as the title does on the card.
 */
export function BookingCardShimmer() {
  return (
    <Box {...section} {...waiting()} testID="booking-card-shimmer">
      <Skeleton type="text" variant="overline" width={142} mb="small" />
      <TicketFrame
        body={
          <>
            <Skeleton width={40} height={40} bRadius={8} color="secondary" />
            <Skeleton type="text" width={247} flexShrink={1} color="secondary" />
          </>
        }
        stub={<Skeleton type="text" variant="body2" width={96} mv={14} color="secondary" />}
      />
    </Box>
  );
}
