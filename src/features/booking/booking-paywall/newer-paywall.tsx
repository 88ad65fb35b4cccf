/*
 * Renders the booking paywall from a screen that the server describes. The hook runs the query,
 * logs and tracks its outcome, and gives the page a screen, a loading flag and two handlers. The
 * shimmer stands in as long as there is no screen, whether the query is loading, has failed or was
 * refused. A press passes the debounce and ends in one switch over the action's type, which pays,
 * opens a page, navigates or goes back.
 */
import { useFailedScreen } from '@/components/feedback';
import { useDebouncedPress, useWhenInFront } from '@/components/hooks';
import { useQuery } from '@/session/graphql';
import { keycloak } from '@/session/identity';
import { follow } from '@/shell/navigation-service';
import { goBack } from '../navigation';
import { type Fields, trackParamsOf } from '../server-records';
import { BookingPaywallScreenDocument, type PaywallActionFragment } from './documents.generated';
import { PaywallPage, Shimmer } from './paywall-page';
import {
  NO_LIMIT_REACHED,
  PAGE_VIEW,
  PAYMENT_DEBOUNCE_MS,
  type PaywallParams,
  type Pressed,
  usePaywall,
} from './use-paywall';

function useBookingPaywall(params: PaywallParams) {
  const { isPaying, pay, note, track, trackView, textsOf, showLifted } = usePaywall(params);
  // The answer bypasses the Apollo cache, so each mount asks the server whether the limit still
  // holds. The status notification turns `loading` true again during a refetch, which the failure
  // condition below depends on.
  const paywall = useQuery(BookingPaywallScreenDocument, {
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
    onCompleted({ bookingPaywall: answer }) {
      // A refusal also completes without a request error, so the page view is tracked only when a
      // paywall came back.
      if (answer?.__typename === 'BookingPaywallQuery') return trackView();
      note('warning', 'Business error fetching booking paywall', { code: answer?.code });
    },
    onError(error) {
      note('error', 'Error fetching booking paywall', { error: error.message });
    },
  });
  const { data, error, loading } = paywall;
  const answer = data?.bookingPaywall;
  const screen = answer?.__typename === 'BookingPaywallQuery' ? answer.screen : undefined;
  // This one refusal counts as good news: the paywall gives way to the success screen, and the
  // failure screen must stay away.
  const isLifted =
    answer?.__typename === 'BookingPaywallQueryError' && answer.code === NO_LIMIT_REACHED;
  useWhenInFront(isLifted, showLifted);
  // Covers request errors, refusals with other codes and answers that carry no screen.
  useFailedScreen(!loading && !screen && !isLifted, paywall, () => textsOf(error));

  async function press(action: PaywallActionFragment | null, element: Pressed) {
    // A button that comes without an action just closes the paywall.
    if (!action) return goBack();
    // Kept as a plain string because the switch narrows `action`, and the default branch still has
    // to log a type it doesn't know.
    const actionType: string = action.__typename;
    // Without track data nothing is sent, and an empty name falls back to the page view's name.
    // The action's own params are spread last, so they win over `element_pressed` and
    // `checkout_id`.
    const report = (more?: Fields) =>
      action.trackData &&
      track(action.trackData.name || PAGE_VIEW, {
        ...more,
        element_pressed: element,
        ...trackParamsOf(action),
      });

    switch (action.__typename) {
      case 'BookingPaywallQueryPayment': {
        const checkoutId = await pay(element);
        // There is no id when the payment failed or another one was still running, and then the
        // press isn't tracked.
        return checkoutId && report({ checkout_id: checkoutId });
      }
      case 'BookingPaywallQueryKeycloakAction':
        note('warning', 'Button pressed with a keycloak action', {
          actionType,
          urlID: action.urlID,
        });
        await keycloak.openUrl({ url_id: action.urlID });
        return report();
      case 'BookingPaywallQueryNavigationAction': {
        const { methodType, screenName, params } = action;
        note('warning', 'Button pressed with a navigation action', {
          actionType,
          methodType,
          screenName,
          navigationParams: params,
        });
        follow({ name: screenName, params, method: methodType }, goBack);
        return report();
      }
      default:
        note('warning', 'Button pressed with an invalid action, no action made', {
          actionType,
          action,
        });
        return goBack();
    }
  }
  const onButtonPress = useDebouncedPress(press, PAYMENT_DEBOUNCE_MS);

  function onClose() {
    note('info', 'User closed the booking paywall feedback screen');
    goBack();
  }

  return { screen, isMutationLoading: isPaying, onButtonPress, onClose };
}

/** The paywall with texts and cards from the server. */
export function NewerPaywall({ params }: { params: PaywallParams }) {
  const { screen, isMutationLoading, onButtonPress, onClose } = useBookingPaywall(params);
  if (!screen) return <Shimmer />;
  return (
    <PaywallPage
      title={screen.title?.value}
      description={screen.description?.value}
      onClose={onClose}
      cards={(screen.cards ?? []).map(({ icon, title, description, button }, index) => ({
        icon,
        title: title?.value,
        message: description?.value,
        // A card without a button ignores presses, while a button without an action still reaches
        // `press`.
        onPress: (element) => button && onButtonPress(button.action, element),
        button: button && {
          title: button.label?.value,
          hint: button.label?.accessibilityHint,
          variant: button.variant,
          secondary: button.secondary,
          loading: index === 0 && isMutationLoading,
        },
      }))}
    />
  );
}
