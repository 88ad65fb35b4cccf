/*
 * Shows the full-screen congratulation for a first or second check-in. The kind selects one entry
 * of a table, which supplies the text keys, the colours and the hexagon, so both kinds share one
 * layout. A page view is sent on mounting, and closing sends its own event before the caller is
 * told.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { InaccessibleContainer } from '@/components/accessibility';
import { NavigationHeader } from '@/components/headers';
import { PinDisc } from '@/components/pictures';
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import { errorReports } from '@/platform/error-reports';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { Badge, Confetti, Hexagon } from './drawings';
import { STICKINESS } from './tracking';

/**
 * `texts` is a key prefix: the second kind reads its title from
 * `whats_next.celebration.second_checkin.title`. The names inside `pin` and `hexagon` must match
 * the props of PinDisc and Hexagon, because PinRow spreads them.
 */
const LOOKS = {
  first: {
    texts: 'whats_next.celebration',
    ground: 'relax',
    backCard: 'feedback.informative.light',
    close: '#9A76E8',
    pin: { ground: '#A880FF', ink: '#1B1340' },
    hexagon: { face: '#EAE0FF', rim: '#6641B3', hasShadow: true },
  },
  second: {
    texts: 'whats_next.celebration.second_checkin',
    ground: 'hopeNew',
    backCard: '#1FA060',
    close: '#0e7542',
    pin: { ground: '#DCFF79', ink: '#034036' },
    hexagon: { face: '#C9F2D9', rim: '#1FA060', hasShadow: false },
  },
} as const;

type Kind = keyof typeof LOOKS;

/**
 * The sizes add up to 156 + 176 + 156 and two gaps of 4, so 496. Where the card is narrower, its
 * hidden overflow cuts the outer discs.
 */
function PinRow({ type }: { type: Kind }) {
  const { pin, hexagon } = LOOKS[type];
  return (
    <InaccessibleContainer style={styles.pins}>
      <PinDisc size={156} {...pin} />
      <Box alignItems="center" justifyContent="center">
        <Hexagon {...hexagon} />
        <Box position="absolute">
          {type === 'first' ? (
            <Icon as={icons.Checkin} size={100} fill="#6641B3" />
          ) : (
            <Text.Display1 color="#034036">{TWICE}</Text.Display1>
          )}
        </Box>
      </Box>
      <PinDisc size={156} ground="#FF809F" ink="#590931" />
    </InaccessibleContainer>
  );
}

/**
 * Declared below PinRow, which is possible because it is read during rendering, after the whole
 * module has been evaluated. The same goes for `styles`.
 */
const TWICE = '2x';

interface CelebrationProps {
  type: Kind;
  /** The name of this check-in in the event for closing. */
  recommendation: string;
  onClose: () => void;
}

export function Celebration({ type, recommendation, onClose }: CelebrationProps) {
  const { t } = useTranslation('stickiness_experiments');
  const { bottom } = useSafeAreaInsets();
  const look = LOOKS[type];

  // The empty dependency list ties the page view to mounting, so a change of `type` on a mounted
  // screen sends no second one.
  useEffect(() => {
    trackEvent('PV_congrats_first_checkin', STICKINESS);
  }, []);

  // Both the header's `onPress` and the close icon end here, so either way leaves the same
  // breadcrumb and event. `onClose` comes last, after the event has been handed over.
  function close() {
    errorReports.addBreadcrumb({
      category: 'celebration-with-recommendation-close-button',
      type: 'action',
      message: 'Modal Dismissed',
    });
    trackEvent('close_button', { ...STICKINESS, recommendation });
    onClose();
  }

  const closeIcon = {
    icon: icons.Close,
    bgColor: look.close,
    variant: 'white',
    accessibilityLabel: t('accessibility.whats_next.celebration.close_button'),
    onPress: close,
  } as const;

  // The back card is 65 high and the front card moves up by 48, so a strip of 17 shows above it.
  // The confetti comes first in the front card and therefore lies behind its text. The bottom
  // padding adds 32 to the safe area: an inset of 34 gives 66.
  return (
    <Box flex={1} bg={look.ground} testID="whats-next-celebration">
      <NavigationHeader
        background="transparent"
        leftIcons={[]}
        rightIcons={[closeIcon]}
        onPress={close}
      />
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <Box ph="medium" pb={bottom + 32}>
          <Box height={65} mh="medium" bRadius={32} bg={look.backCard} opacity={0.8} />
          <Box mt={-48} pv="xlarge" gap="large" bRadius={32} bg="clear" overflow="hidden">
            <InaccessibleContainer style={StyleSheet.absoluteFill}>
              <Confetti />
            </InaccessibleContainer>
            <Box alignItems="center" justifyContent="center">
              <Badge width={109} />
              <Text.Overline position="absolute">
                {t('whats_next.celebration.header')}
              </Text.Overline>
            </Box>
            <Text.Display3 color="stamina" textAlign="center" ph="large" accessibilityRole="header">
              {t(`${look.texts}.title`)}
            </Text.Display3>
            <PinRow type={type} />
            <Text.Body1 color="deep" textAlign="center" ph="large">
              {t(`${look.texts}.subtitle`)}
            </Text.Body1>
          </Box>
        </Box>
      </ScrollView>
    </Box>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center' },
  pins: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4 },
});
