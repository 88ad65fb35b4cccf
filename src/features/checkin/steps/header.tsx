/*
 * Draws the frame of the check-in steps: a top bar with a logo and a close button, and below it a
 * scrolling page with the title, a rounded panel and the step's content, which comes in as
 * children. The `state` from `useCheckIn` decides the colours, the logo, the size of the title and
 * where the close button leads. A change of state keeps the same frame mounted and scrolls it back
 * to the top.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StatusBar, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TranslationText } from '@/components/texts';
import { SafeAreaView } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { Wordmark } from '../confirmed/wordmark';
import { goToAttendance } from '../core/handle-feedback';
import { useCheckIn } from '../state/context';
import { SCREEN_BY_STATE, useTrackOnScreen } from '../tracking';

/**
 * `ground` fills the screen behind the bar and the title, `panel` lies behind the children, and
 * `ink` colours the close icon and the waiting logo. While waiting, ground and panel are both
 * sand, so the panel's edge can't be seen.
 */
const LOOKS = {
  confirmed: { ground: 'primary', panel: 'white', close: 'rgba(29, 29, 31, 0.08)', ink: 'white' },
  waiting: { ground: 'sand', panel: 'sand', close: 'elements.lineAndBorders', ink: 'secondary' },
} as const;

/** How far the ticket reaches above the panel. */
const STRADDLE = 40;

/**
 * Stays empty until the check-in brings a title of its own. Before that, the ticket's `Header` can
 * show one inside the page, and it steps back once there is a check-in, so the two don't appear
 * together.
 */
function HeaderTitle() {
  const { state, checkInWalkIn } = useCheckIn().screenState;
  const title = checkInWalkIn?.header?.title;
  if (!title) return null;
  const isConfirmed = state === 'CONFIRMED';
  return (
    <TranslationText
      as={isConfirmed ? Text.Display2 : Text.Display3}
      namespace="walkin"
      label={title}
      accessibilityRole="header"
      color={isConfirmed ? 'white' : 'text.primary'}
      mh="medium"
      mb="large"
    />
  );
}

export function HeaderContainer({ children }: { children: ReactNode }) {
  const { t } = useTranslation('attendance');
  const { screenState, attemptID } = useCheckIn();
  const insets = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const track = useTrackOnScreen();
  const { state } = screenState;
  const scroll = useRef<ScrollView>(null);
  // The next step begins with its title, however far down the button was that led to it.
  useEffect(() => {
    // Without animation, so the new step is at its top at once. The first run, on mount, finds the
    // page there already.
    if (state) scroll.current?.scrollTo({ y: 0, animated: false });
  }, [state]);
  const isConfirmed = state === 'CONFIRMED';
  // Any state but CONFIRMED gets the waiting look, also one that the app doesn't know.
  const look = LOOKS[isConfirmed ? 'confirmed' : 'waiting'];

  function onClosePress() {
    // A request that has not been sent returns to the screen before it. From every other state the
    // way out is the attendance screen.
    if (state === 'REQUEST') NavigationService.goBack();
    else goToAttendance();
    // The screen serves as the event's label too: PENDING sends `checkin_pending` for both.
    // Without an attempt ID no event is sent.
    if (attemptID) track('close_button', SCREEN_BY_STATE[state]);
  }

  // The light status bar is mounted just while this screen has the focus, or its white text would
  // stay on over another screen that covers this one.
  return (
    <SafeAreaView
      insets={{ top: true }}
      backgroundColor={look.ground}
      testID={`check-in-steps-${state}`}
    >
      {isConfirmed && isFocused && <StatusBar animated barStyle="light-content" />}
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        ph="medium"
        pv="xsmall"
      >
        {isConfirmed ? (
          <Wordmark accessibilityLabel={t('checkin_success.accessibility.kestova_logo')} />
        ) : (
          <Icon as={icons.KestovaIcon} size="xlarge" fill={look.ink} />
        )}
        <Box
          as={Pressable}
          testID="check-in-steps-close"
          accessibilityRole="button"
          accessibilityLabel={t(
            isConfirmed
              ? 'checkin_success.accessibility.close_window'
              : 'accessibility.close_window',
          )}
          accessibilityHint={t('accessibility.close_window_hint')}
          onPress={onClosePress}
          bg={look.close}
          style={styles.close}
        >
          <Icon as={icons.Close} size="large" fill={look.ink} />
        </Box>
      </Box>
      <ScrollView ref={scroll} bounces={false} contentContainerStyle={styles.page}>
        <HeaderTitle />
        <Box flexGrow={1} ph="medium" pb={insets.bottom}>
          <Box bg={look.panel} style={styles.panel} />
          {children}
        </Box>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * The close button is a circle, as its radius of 22 is half of 44. `flexGrow` stretches a short
 * page to the full height, so that the panel, which is tied to the bottom, reaches the lower edge.
 * The panel starts 40 below the top of the children and comes before them in the tree, so it lies
 * behind the ticket.
 */
const styles = StyleSheet.create({
  close: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  page: { flexGrow: 1, paddingTop: 8 },
  panel: {
    position: 'absolute',
    top: STRADDLE,
    right: 0,
    bottom: 0,
    left: 0,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
  },
});
