import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import { connect } from 'react-redux';
import { accessibilityKinds, useAccessibility } from '@/components/hooks';
import { DIMENS } from '@/components/style-constants';
import { defaultTokens, icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import { accessibility } from '@/platform/accessibility';
import { nativeDriver } from '@/platform/motion';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { LegacyI18n } from '@/shell/legacy-texts';
import { customAlert, type RootState } from '@/store';

interface CustomAlertProps {
  /** A key of the flat texts, or a ready text. */
  title: string;
  hasAlert: boolean;
  hideAlert: () => void;
  autoClose?: boolean;
  /** In milliseconds. */
  closeTime?: number;
}

/** How far the banner moves down to show, a little below the notch. */
export const getCustomAlertTranslateYOffset = ({ top }: Pick<EdgeInsets, 'top'>) =>
  DIMENS.alertHeight + defaultTokens.spacing.medium + top;

/**
 * Hides the alert when its time is over. Each new title starts another timer; the first that ends
 * hides the alert, and that clears them all.
 */
function useCloseTimers({ hasAlert, hideAlert, title, autoClose, closeTime }: CustomAlertProps) {
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  const hide = useEffectEvent(hideAlert);

  useEffect(() => {
    if (hasAlert && autoClose) timers.current.push(setTimeout(() => hide(), closeTime));
  }, [hasAlert, title, autoClose, closeTime]);

  useEffect(() => {
    if (!hasAlert) return;
    return () => {
      for (const timer of timers.current) clearTimeout(timer);
      timers.current = [];
    };
  }, [hasAlert]);
}

function CloseControl({ onPress }: { onPress: () => void }) {
  // This banner also tells of a lost connection, so it must not wait for a file with texts.
  const { t } = useTranslation('code_cross');
  const label =
    t('accessibility.checkin_error.close_button', { ns: 'attendance' }) ||
    t('accessibility.control.close');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      testID="CustomAlertCloseButton"
      hitSlop={10}
      onPress={onPress}
    >
      <Icon as={icons.Close} fill="light" size={DIMENS.icons.small} />
    </Pressable>
  );
}

function Bar({ autoClose = false, closeTime = 0, ...others }: CustomAlertProps) {
  const { title, hasAlert, hideAlert } = others;
  const offset = getCustomAlertTranslateYOffset(useSafeAreaInsets());
  const isStill = useAccessibility(accessibilityKinds.reduceMotion);
  const [progress] = useState(() => new Animated.Value(0));
  const text = LegacyI18n.t(title) ?? title;

  useCloseTimers({ ...others, autoClose, closeTime });

  useEffect(() => {
    Animated.timing(progress, {
      toValue: hasAlert ? 1 : 0,
      duration: isStill ? 0 : 300,
      easing: Easing.ease,
      useNativeDriver: nativeDriver,
    }).start();
  }, [hasAlert, isStill, progress]);

  useEffect(() => {
    if (hasAlert) accessibility.announce(text);
  }, [hasAlert, text]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [0, offset] });
  return (
    <Animated.View
      aria-hidden={!hasAlert}
      testID="CustomAlert"
      style={[styles.frame, { opacity: progress, transform: [{ translateY }] }]}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        bg="stamina"
        borderRadius="regular"
        mh="medium"
        ph="medium"
        pv="xsmall"
        style={styles.bar}
      >
        <Text.Body2 flex={1} mr="medium" numberOfLines={4} color="white" fontWeight="semiBold">
          {text}
        </Text.Body2>
        {hasAlert && !autoClose && <CloseControl onPress={hideAlert} />}
      </Box>
    </Animated.View>
  );
}

/**
 * A short message on a dark bar above every screen. It is mounted with the first message and then
 * stays, so that it can slide out.
 */
export function CustomAlert(props: CustomAlertProps) {
  const [isNeeded, setIsNeeded] = useState(props.hasAlert);
  if (props.hasAlert && !isNeeded) setIsNeeded(true);
  return isNeeded ? <Bar {...props} /> : null;
}

export const mapStateToProps = ({
  customAlert: { hasAlert, title, autoClose, closeTime },
}: Pick<RootState, 'customAlert'>) => ({ hasAlert, title, autoClose, closeTime });

export const mapDispatchToProps = { hideAlert: customAlert.hideAlert };

export default connect(mapStateToProps, mapDispatchToProps)(CustomAlert);

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    top: -DIMENS.alertHeight,
    width: '100%',
    zIndex: 999,
    pointerEvents: 'box-none',
  },
  bar: {
    minHeight: DIMENS.alertHeight,
    boxShadow: '0px 8px 24px rgba(28, 20, 67, 0.28)',
  },
});
