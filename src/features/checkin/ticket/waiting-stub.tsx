/*
 * Fills the lower part of the ticket while the desk's answer is awaited, with a spinner or a
 * message about the lost connection, and the time left if it is known. It shows nothing when there
 * is no check-in outside LOADING, when the check-in is confirmed, or when there is neither a time
 * nor a lost connection to tell of.
 */
import { ActivityIndicator } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { Box, Text, useNivra } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { codeOf, useCheckIn, useTicketNames } from '../state/context';
import { spokenKeysOf } from './code-kinds';
import { CountDown } from './count-down';
import { Stub } from './stub';

/**
 * Hidden from screen readers, since a bare spinner says nothing. In LOADING the row around it
 * carries the label.
 */
function Loading() {
  const { colors } = useNivra();
  return (
    <InaccessibleContainer>
      <ActivityIndicator color={colors.primary} />
    </InaccessibleContainer>
  );
}

/**
 * Shared by both rows, so the stub keeps its minimum height when loading turns into waiting.
 */
const ROW = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 'xsmall',
  minHeight: 64,
} as const;

/**
 * The live region has the message read out when it appears, without cutting off other speech.
 */
function Offline() {
  const { t } = useTranslation('code_cross');
  return (
    <Text.Body2 bold accessibilityLiveRegion="polite">
      {t('feedback.network_error.title')}
    </Text.Body2>
  );
}

interface WaitingProps {
  /** There is no connection, so the desk's answer can't arrive. */
  isOffline: boolean;
  onCountdownExpire(): void;
}

/** Shows that the desk's answer is awaited, and how much time is left. */
export function SecondaryContainer({ isOffline, onCountdownExpire }: WaitingProps) {
  const { t } = useTranslation('attendance');
  const { state, checkInWalkIn } = useCheckIn().screenState;
  const { partnerName } = useTicketNames();

  // Comes first because there may be no check-in yet, and hence no time to count down.
  if (state === 'LOADING') {
    return (
      <Stub>
        <Box
          {...ROW}
          accessible
          accessibilityRole="progressbar"
          accessibilityLabel={t('accessibility.approval_status')}
        >
          <Loading />
        </Box>
      </Stub>
    );
  }

  const seconds = checkInWalkIn?.transaction.timeUntilExpires;
  // With 0 seconds and a connection nothing shows; with 0 seconds and no connection the message
  // stands alone.
  if (!checkInWalkIn || state === 'CONFIRMED' || !(seconds || isOffline)) return null;
  const expiry = spokenKeysOf(codeOf(checkInWalkIn))?.expiry ?? '';
  // `time` is left blank in the label because `CountDown` appends the running time itself. The
  // ternary matters: with `&&`, 0 seconds would put a bare number outside a text element, which
  // React Native rejects.
  return (
    <Stub>
      <Box {...ROW}>
        {isOffline ? <Offline /> : <Loading />}
        {seconds ? (
          <CountDown
            timeUntilExpires={seconds}
            accessibilityLabel={t(expiry, { company: partnerName, time: '' })}
            onCountdownExpire={onCountdownExpire}
          />
        ) : null}
      </Box>
    </Stub>
  );
}
