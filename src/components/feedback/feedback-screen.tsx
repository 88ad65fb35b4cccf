import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackPress, useWhileOffline } from '@/components/hooks';
import { NavigationModalHeader } from '@/components/modal-header';
import { PicturePanel, preparePicture } from '@/components/pictures';
import { SafeAreaView, withNivraRebrand } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { loadNamespaces } from '@/shell/i18n';
import { trackEvent as sendEvent } from '@/shell/reporting';
import { Button, ButtonContent, ButtonText } from './buttons';
import { FeedbackAlert } from './feedback-alert';
import { lookOf } from './look';
import { verifyHint } from './verify-hint';

/** Measurements of a check-in or booking, which end when this screen shows. */
const ENDED_TRACES = [
  TRACES.BOOKING_CONFIRMED,
  TRACES.CONFIRM_WALKIN_CHECKIN,
  TRACES.CANCEL_CHECKIN_WALKIN,
  TRACES.CANCEL_BOOKING,
  TRACES.CONFIRM_BOOKING_CHECKIN,
];

/** Loaded ahead, since most failures happen without a connection. */
export const prepare = () =>
  Promise.all([loadNamespaces('code_cross'), preparePicture(lookOf('attention').picture)]);

function Feedback({ route: { params } }: Pick<ScreenProps<'Feedback'>, 'route'>) {
  const { type, title, description, buttonLabel, buttonTextLabel, trackEvent } = params;
  const { onClose, onBack } = params;

  const { picture, soft } = lookOf(type);
  useWhileOffline(Boolean(params.refresh), { refresh: params.refresh });
  useBackPress(() => onBack?.(), Boolean(onBack && !onClose));

  useEffect(() => {
    PerformanceTraces.stopTraces(ENDED_TRACES);
    if (trackEvent?.name) sendEvent(trackEvent.name, trackEvent.params);
  }, [trackEvent]);

  const leave = useEffectEvent(() => params.onUnmount?.());
  useEffect(() => () => leave(), []);

  return (
    <>
      {onClose && (
        <View style={styles.header}>
          <NavigationModalHeader background="transparent" onPress={onClose} />
        </View>
      )}
      <SafeAreaView insets={{ bottom: true }}>
        <FeedbackAlert
          type={type}
          title={title}
          description={description}
          picture={<PicturePanel name={picture} ground={soft} />}
        >
          <ButtonContent>
            <Button
              full
              accessibilityHint={verifyHint(params.buttonHint)}
              onPress={params.onButtonPress}
            >
              {buttonLabel}
            </Button>
            {buttonTextLabel ? (
              <ButtonText
                full
                secondary
                accessibilityHint={verifyHint(params.buttonTextHint)}
                onPress={params.onButtonTextPress}
              >
                {buttonTextLabel}
              </ButtonText>
            ) : null}
          </ButtonContent>
        </FeedbackAlert>
      </SafeAreaView>
    </>
  );
}

/** The last screen of a flow: says what happened, and what to do next. */
export default withNivraRebrand(Feedback);

const styles = StyleSheet.create({
  // Lies over the picture's background, which so keeps its height.
  header: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
});
