/*
 * Chooses how a failed or restricted booking is shown and carries out the buttons on those
 * screens. An error or a slot restriction goes straight to the general failure screen. A booking
 * restriction is first matched by its metadata against two dedicated screens, each behind config
 * flags, and falls back to the general one. Presses on the general screen run through `close` to
 * `followButton`, which navigates if the button names a route that exists.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useFailureScreen } from '@/components/feedback';
import type { Destination, RouteParams } from '@/navigation/routes';
import { fieldsOf, textOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { NavigationService, openExplore, toDestination } from '@/shell/navigation-service';
import { useConfig } from '@/store';
import { goBack } from '../navigation';
import { type Fields, toServerText } from '../server-records';
import { errorFeedback, restrictionFeedback, slotRestrictionFeedback } from './contents';
import type { BookingRestrictionFragment, SlotRestrictionFragment } from './documents.generated';

/**
 * The code that leads to the paywall. It isn't among the product limits below, so a restriction
 * matches at most one dedicated screen.
 */
const ON_HOLD = 'BOOKING_ABUSES_EXCEEDS_LIMIT';
const PRODUCT_LIMITS: readonly unknown[] = ['BOOKING_PRODUCT_WEEKLY', 'BOOKING_PRODUCT_MONTHLY'];

/**
 * Without a `value` the result is falsy and the accessibility texts are dropped, so callers can
 * test the label to leave out a title or button.
 */
function toLabel(text: unknown) {
  const { value, accessibilityLabel, accessibilityHint } = fieldsOf(text);
  const shown = toServerText(value);
  return (
    shown && {
      value: shown,
      accessibilityLabel: toServerText(accessibilityLabel),
      accessibilityHint: toServerText(accessibilityHint),
    }
  );
}

/**
 * Functions that show the member why a booking has failed or is restricted, and what to do next.
 */
export function useFeedback() {
  const navigation = useNavigation();
  const showFailure = useFailureScreen();
  const { slotId, origin } = fieldsOf(useRoute().params);
  const { t } = useTranslation(['booking', 'product_restrictions']);
  const hasPaywall = useConfig('enableBookingPaywallOnRestriction');
  const hasLimits = useConfig('enableNewProductRestrictionsFeatures');
  const hasLimitScreen = useConfig('enableNewProductRestrictionsFeedback');

  /** Shows a screen, unless the member has left this one in the meantime. */
  function show(destination: Destination) {
    if (navigation.isFocused()) NavigationService.replace(destination);
  }

  /** Follows a button's route. Returns false if it has none that can be opened. */
  function followButton(button: unknown) {
    const { action, route } = fieldsOf(button);
    const name = textOf(fieldsOf(route).name);
    const params = fieldsOf(fieldsOf(route).params);
    // `origin` comes last, so that of the current route replaces one sent with the button.
    const destination = name && toDestination(name, { ...params, origin });
    // A button counts as followed just when its action is `navigate`, its name gives a destination
    // and the navigator has that route. The last test is needed because not all members have the
    // same screens.
    if (action !== 'navigate' || !destination || !NavigationService.containsRoute(name)) {
      return false;
    }
    // Explore is opened by its own function, with a fixed origin instead of the route's.
    if (name === 'Explore') openExplore({ ...params, origin: 'confirm_checkin' });
    else NavigationService.navigate(destination);
    return true;
  }

  // Goes back if the button leads nowhere, so a press doesn't leave the member stuck. On the
  // general failure screen such a press merely closes.
  const handleButtonErrorPress = (button: unknown) => followButton(button) || goBack();

  // Needs the code, the flag and a slot in the current route; without one of them the restriction
  // is shown in another way. A missing threshold becomes 0, and a text such as '3' becomes 3.
  function paywallFor({ code, blockerThreshold }: Fields): Destination | undefined {
    const slot = textOf(slotId);
    if (code !== ON_HOLD || !hasPaywall || !slot) return undefined;
    return {
      name: 'BookingPaywallFeedback',
      params: {
        origin: 'booking_restriction',
        slotId: slot,
        blockerThreshold: Number(blockerThreshold ?? 0),
      },
    };
  }

  function limitScreenFor({
    code,
    type,
    title,
    message,
    primaryAction,
  }: Fields): Destination | undefined {
    // Both flags must be on. With one off, a weekly or monthly limit gets the general screen.
    if (!hasLimits || !hasLimitScreen || !PRODUCT_LIMITS.includes(code)) return undefined;
    const button = fieldsOf(primaryAction);
    const label = toLabel(button.label);
    // The handler is called from the screen that replaces this one, which is why `followButton`
    // works through `NavigationService` and not through this screen's `navigation`. Without a
    // label the action is left out, and so is its button.
    return {
      name: 'ProductRestrictionsFeedback',
      params: {
        origin: 'class_slot_details',
        type: textOf(type) ?? 'unknown',
        title: toLabel(title),
        message: toLabel(message),
        primaryAction: label && { ...button, label },
        onPrimaryActionPress: handleButtonErrorPress,
      },
    };
  }

  /** After a failure the class is still there, so that the member can try again. */
  const handleErrorFeedback = ({ error }: { error: unknown }) =>
    showFailure(
      ({ close }) => errorFeedback(error, (button) => close(() => followButton(button)), t),
      { error },
    );

  /** A refusal replaces the class, so that the screens after it don't lead back here. */
  function showRefusal(contentFor: (press: (button: unknown) => void) => RouteParams['Feedback']) {
    showFailure(({ close }) => contentFor((button) => close(() => followButton(button))), {
      replaces: true,
    });
  }

  const handleFrontdoorRestrictionErrorFeedback = ({
    restriction,
  }: {
    restriction: SlotRestrictionFragment;
  }) => showRefusal((press) => slotRestrictionFeedback(restriction, press, t));

  function handleRestrictionResponseFeedback({
    restriction,
  }: {
    restriction: BookingRestrictionFragment;
  }) {
    const metadata = fieldsOf(restriction.metadata);
    // With both limit flags on, the code 'BOOKING_PRODUCT_WEEKLY' gives no paywall and then the
    // limit screen. If the member has meanwhile left, `show` does nothing and the general screen
    // isn't opened either.
    const own = paywallFor(metadata) ?? limitScreenFor(metadata);
    // Members without a plan don't have these screens.
    if (own && NavigationService.containsRoute(own.name)) return show(own);
    showRefusal((press) => restrictionFeedback(restriction, press, t));
  }

  return {
    handleErrorFeedback,
    handleButtonErrorPress,
    handleFrontdoorRestrictionErrorFeedback,
    handleRestrictionResponseFeedback,
  };
}
