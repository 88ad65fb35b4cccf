/*
 * Lays out the page that both paywalls fill, and the shimmer shown in its place. The page hands
 * each card its texts and press handler, and the card reports whether the press hit the card
 * itself or its button. Texts arrive as `ServerText` and become words only here. With a screen
 * reader on, the inner button disappears and the whole card acts as the button.
 */
import { useScreenReader } from '@/components/hooks';
import {
  PageTitle,
  type ServerText,
  TranslationAccessibleText,
  TranslationText,
} from '@/components/texts';
import { SafeAreaView } from '@/components/wrappers';
import { findIcon } from '@/design-system/assets';
import { Box, type BoxProps, Button, Icon, Skeleton, Text, waiting } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { Planning } from '@/resources/illustrations';
import { useTranslation } from '@/shell/i18n';
import { NoticePage } from '../notice-page';
import { wordsOf } from '../server-records';
import type { Pressed } from './use-paywall';

export const CLOSE_LABEL =
  'booking_paywall_feedback.accessibility.header.close_button.accessibility_label.key';

/**
 * `onPress` is told which element was pressed, and the paywalls pass that on to tracking. A card
 * without a button is still drawn.
 */
interface PaywallCard {
  icon?: string | null;
  title: ServerText;
  message: ServerText;
  onPress: (element: Pressed) => void;
  button?: {
    title: ServerText;
    hint?: ServerText | null;
    loading?: boolean;
    variant?: string | null;
    secondary?: boolean | null;
  } | null;
}

/**
 * The frame is shared by the real card and its shimmer, so both keep the same outer shape. Props
 * are spread last and can override each default.
 */
const CardFrame = (props: BoxProps) => (
  <Box
    flex={1}
    p="small"
    gap="medium"
    justifyContent="space-between"
    bg="white"
    bRadius="regular"
    elevation="small"
    {...props}
  />
);

/**
 * While the button is loading, a press on the card around it is dropped, so the card can't start
 * what the button already shows as running.
 */
function Card({ icon, title, message, onPress, button }: PaywallCard) {
  const { t } = useTranslation('booking');
  const hasScreenReader = useScreenReader();
  const drawing = findIcon(icon);
  // Without a title there is nothing to put on a button. With a screen reader the button is left
  // out as well, and the card takes over its role and its hint.
  const showsButton = button?.title && !hasScreenReader;
  // Only `outline` changes the component; a missing or unknown variant falls back to the plain
  // button.
  const Kind = button?.variant === 'outline' ? Button.Outline : Button;
  return (
    <Pressable
      // If the card shows a button, only that is a button for screen readers, since buttons can't
      // contain buttons. The card still takes presses.
      {...(showsButton ? { accessible: false, tabIndex: -1 } : { accessibilityRole: 'button' })}
      accessibilityHint={wordsOf(t, button?.hint)}
      onPress={() => !button?.loading && onPress('card')}
      style={{ flex: 1 }}
    >
      <CardFrame>
        <Box gap="xxxsmall">
          {drawing && <Icon as={drawing} size="large" fill="medium" mb="xxsmall" />}
          <TranslationText bold label={title} />
          <TranslationText as={Text.Body2} label={message} />
        </Box>
        {showsButton && (
          <Kind
            small
            full
            loading={button.loading}
            secondary={Boolean(button.secondary)}
            onPress={() => onPress('button')}
          >
            {wordsOf(t, button.title)}
          </Kind>
        )}
      </CardFrame>
    </Pressable>
  );
}

interface PaywallPageProps {
  title: ServerText;
  description: ServerText;
  cards: readonly PaywallCard[];
  onClose: () => void;
}

/**
 * Cards are keyed by their title and message, so two cards on one page must differ in at least one
 * of them.
 */
export function PaywallPage({ title, description, cards, onClose }: PaywallPageProps) {
  const { t } = useTranslation('booking');
  return (
    <NoticePage
      picture={Planning}
      onClose={onClose}
      closeLabel={t(CLOSE_LABEL)}
      announcement={t('booking_paywall_feedback.accessibility.screen.accessibility_label')}
    >
      <TranslationText as={PageTitle} label={title} mb="small" />
      <TranslationAccessibleText label={description} mb="large" />
      <Box flexDirection="row" gap="small">
        {cards.map((card) => (
          <Card key={JSON.stringify([card.title, card.message])} {...card} />
        ))}
      </Box>
    </NoticePage>
  );
}

/**
 * Each width doubles as the React key of its bar, so a list must not contain the same number
 * twice.
 */
const Lines = ({ widths, variant }: { widths: number[]; variant: 'body1' | 'body2' }) => (
  <Box gap="xxxsmall">
    {widths.map((width) => (
      <Skeleton
        key={width}
        color="secondary"
        type="text"
        variant={variant}
        width={width}
        maxWidth="100%"
      />
    ))}
  </Box>
);

const CardShimmer = () => (
  <CardFrame>
    <Skeleton color="secondary" width={24} height={24} />
    <Lines variant="body1" widths={[101, 107, 87, 40]} />
    <Skeleton color="secondary" width={123} height={33} maxWidth="100%" />
  </CardFrame>
);

/**
 * The bars follow the order of the page: picture, title, description, then two cards side by side.
 * Sizes are fixed, and `maxWidth` lets the bars that are 335 wide shrink on narrower screens.
 */
export const Shimmer = () => (
  <SafeAreaView insets={{ bottom: true }} backgroundColor="sand">
    <Box
      {...waiting()}
      flex={1}
      justifyContent="flex-end"
      p="medium"
      gap="xsmall"
      overflow="hidden"
    >
      <Skeleton color="secondary" width={248} height={248} alignSelf="center" mb="large" />
      <Skeleton color="secondary" width={335} height={37} maxWidth="100%" />
      <Skeleton color="secondary" width={335} height={37} maxWidth="100%" />
      <Lines variant="body2" widths={[301, 312, 56]} />
      <Box flexDirection="row" gap="small" mt="small">
        <CardShimmer />
        <CardShimmer />
      </Box>
    </Box>
  </SafeAreaView>
);
