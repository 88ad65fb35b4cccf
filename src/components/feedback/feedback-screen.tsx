/*
 * Turns the route's parameters into a feedback page with one or two buttons, and ties the caller's
 * handlers to the connection, the back key and the screen's end. Showing it also stops the running
 * traces and sends the view's event. `prepare` can be called beforehand to load the shared texts
 * and the picture for "attention".
 */
import { useEffect, useEffectEvent } from 'react';
import { useBackPress, useOnReconnect, useWhileOffline } from '@/components/hooks';
import { preparePicture } from '@/components/pictures';
import { withNivraRebrand } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { loadNamespaces } from '@/shell/i18n';
import { trackEvent as sendEvent } from '@/shell/reporting';
import { Button, ButtonContent, ButtonText } from './buttons';
import { FeedbackPage } from './feedback-page';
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

  useWhileOffline(Boolean(params.refresh), { refresh: params.refresh });
  useOnReconnect(() => params.onReconnect?.());
  // Listens only if there is an `onBack` and no `onClose`; when both are given, `onBack` is not
  // called from here.
  useBackPress(() => onBack?.(), Boolean(onBack && !onClose));

  // Depends on the object itself, not on its name: a new `trackEvent` object with equal fields
  // would be sent again.
  useEffect(() => {
    PerformanceTraces.stopTraces(ENDED_TRACES);
    if (trackEvent?.name) sendEvent(trackEvent.name, trackEvent.params);
  }, [trackEvent]);

  // The effect event reads the latest parameters, so the cleanup can keep an empty dependency
  // list. With `params` as a dependency, `onUnmount` would also run whenever they change.
  const leave = useEffectEvent(() => params.onUnmount?.());
  useEffect(() => () => leave(), []);

  return (
    <FeedbackPage type={type} title={title} description={description} onClose={onClose}>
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
    </FeedbackPage>
  );
}

/** The last screen of a flow: says what happened, and what to do next. */
export default withNivraRebrand(Feedback);
