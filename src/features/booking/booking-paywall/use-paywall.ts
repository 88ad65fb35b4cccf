/*
 * Holds what both paywalls share: paying, logging, tracking and the way to the failure or success
 * screen. `pay` calls `openCheckout`, which starts `order` and hands keycloak a promise of the
 * page while the mutation is still running. A refusal by the server is turned into a thrown error,
 * so that one catch in `pay` handles it together with request errors. There `NO_LIMIT_REACHED`
 * leads to the success screen and other failures to the failure screen.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { copyFor, translateFeedback, useFailureScreen } from '@/components/feedback';
import type { RouteParams } from '@/navigation/routes';
import { type Breadcrumb, errorReports } from '@/platform/error-reports';
import { useMutation } from '@/session/graphql';
import { keycloak } from '@/session/identity';
import { messageOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import type { Fields } from '../server-records';
import { BookingPaywallDocument } from './documents.generated';

export const NO_LIMIT_REACHED = 'NO_LIMIT_REACHED';
export const PAGE_VIEW = 'PV_BookingPaywallFeedback';
export const PAYMENT_DEBOUNCE_MS = 2000;

export type PaywallParams = RouteParams['BookingPaywallFeedback'];
export type Pressed = 'card' | 'button';

/**
 * Lets a refusal travel as an exception while keeping its code, which `pay` needs to tell a lifted
 * limit from a real failure.
 */
class BookingPaywallBusinessError extends Error {
  override name = 'BookingPaywallBusinessError';
  readonly code: string;

  constructor({ code }: { code: string | null }) {
    super(`Booking Paywall Business Error - ${code}`);
    this.code = code || 'UNKNOWN_ERROR';
  }
}

/** The actions of both paywalls. */
export function usePaywall({ slotId, origin }: PaywallParams) {
  const navigation = useNavigation();
  const { t } = useTranslation('code_cross');
  const showFailure = useFailureScreen();
  const [mutate] = useMutation(BookingPaywallDocument);
  const [isPaying, setIsPaying] = useState(false);

  const note = (level: Breadcrumb['level'], message: string, data?: Fields) =>
    errorReports.addBreadcrumb({
      category: 'booking-paywall-feedback',
      level,
      message,
      data: { slotId, ...data },
    });

  // The caller's params are spread last and win over the common ones. A missing slot is sent as an
  // empty string.
  const track = (name: string, params?: Fields) =>
    trackEvent(name, { origin, slot_id: slotId ?? '', ...params });

  function trackView() {
    note('info', 'Screen rendered');
    track(PAGE_VIEW);
  }

  const textsOf = (error: unknown) => translateFeedback(t, copyFor(error));

  /** Replaces the paywall, because going back to it would show the same message again. */
  function showLifted() {
    // The answer can arrive after the user has moved on to another screen, and then nothing may be
    // replaced.
    if (!navigation.isFocused()) return;
    const params = { slotId, origin: 'booking_paywall_feedback', status: 'success' };
    navigation.dispatch(StackActions.replace('BookingPaywallCheckoutFeedback', params));
  }

  async function order() {
    const { data, error } = await mutate({ variables: { input: { slotId } } });
    // An error can come back inside the result instead of being thrown. Throwing it here sends
    // both ways of failing to the catch in `pay`.
    if (error) throw error;
    const answer = data?.bookingPaywall;
    if (answer?.__typename === 'BookingPaywallError') throw new BookingPaywallBusinessError(answer);
    return answer ?? undefined;
  }

  async function openCheckout() {
    // Deliberately not awaited, so that `openUrl` can be called before the order is finished.
    // `page` turns a failed order into undefined, which keeps the rejection out of `openUrl`.
    const ordering = order();
    const page = ordering.then(
      (checkout) =>
        checkout && {
          url_id: checkout.url,
          id: checkout.checkoutId,
          correl_id: checkout.correlationId,
        },
      () => undefined,
    );
    await keycloak.openUrl(page);
    // Awaiting the order again raises the error that `page` has swallowed, and otherwise yields
    // the id.
    return (await ordering)?.checkoutId;
  }

  /**
   * Opens the checkout page and returns the checkout's id. The result of the payment comes by a
   * link.
   */
  async function pay(elementPressed: Pressed) {
    // A press during a running payment gets no id, which callers read as nothing to track.
    if (isPaying) return undefined;
    setIsPaying(true);
    // The catch resolves to undefined after handling the failure, so the line that resets
    // `isPaying` runs on both paths.
    const checkoutId = await openCheckout().catch((error) => {
      if (error instanceof BookingPaywallBusinessError && error.code === NO_LIMIT_REACHED)
        return showLifted();
      note('error', 'Error fetching booking paywall', { error: messageOf(error), elementPressed });
      showFailure(() => textsOf(error), { error });
    });
    setIsPaying(false);
    return checkoutId;
  }

  return { isPaying, pay, note, track, trackView, textsOf, showLifted };
}
