/*
 * Turns a booking error, a slot restriction or a booking restriction into the content of the
 * feedback screen. Words sent by the server come first, and the app's own texts fill the gaps.
 * Button presses hand the record that holds the action and route to `press`, which the caller
 * supplies, so nothing here navigates.
 */
import { COPIES } from '@/components/feedback';
import type { RouteParams } from '@/navigation/routes';
import { firstErrorExtensions } from '@/session/graphql';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { fieldsOf, messageOf } from '@/shell/helpers';
import type { Translate } from '@/shell/i18n';
import { wordsOf } from '../server-records';
import type { BookingRestrictionFragment, SlotRestrictionFragment } from './documents.generated';

type Content = RouteParams['Feedback'];

/** Carries out a button's record, which has an `action` and a `route`. */
type Press = (action: unknown) => void;

const EVENT = 'class_slot_details_feedback';

export function errorFeedback(error: unknown, press: Press, t: Translate): Content {
  // The error's `code` is read as a record. If it lists restrictions, the first one supplies words
  // and button; otherwise the record itself does.
  const code = fieldsOf(firstErrorExtensions(error)?.code);
  const [restriction] = Array.isArray(code.restrictions) ? code.restrictions : [];
  const detail = restriction ? fieldsOf(restriction) : code;
  const isCutOff = isNetworkErrorOrTimeout(error);
  // A lost connection gets its own title and description, but just where the server sent no words.
  // `||` also passes over an empty text, unlike `??` in the functions below.
  const own = (part: 'title' | 'description', key: string) =>
    isCutOff ? t(COPIES.network[part], { ns: 'code_cross' }) : t(key);
  return {
    type: 'attention',
    title: wordsOf(t, detail.titleLokalize) || own('title', 'unknown_error.title'),
    description: wordsOf(t, detail.messageLokalize) || own('description', 'unknown_error.message'),
    buttonLabel: wordsOf(t, detail.buttonLokalize) || t('unknown_error.button'),
    onButtonPress: () => press(detail),
    trackEvent: {
      name: EVENT,
      params: {
        type: 'error',
        step: 'booking',
        message: messageOf(error),
        is_network_error: isCutOff,
      },
    },
  };
}

export function slotRestrictionFeedback(
  restriction: SlotRestrictionFragment,
  press: Press,
  t: Translate,
): Content {
  const { title, description, button, buttonText } = restriction;
  return {
    type: 'attention',
    title: wordsOf(t, title) ?? '',
    description: wordsOf(t, description) ?? '',
    buttonLabel: wordsOf(t, button?.label) ?? t('unknown_error.button'),
    buttonHint: wordsOf(t, restriction.buttonAccessibilityHint),
    // Each button of a slot restriction carries its own action and route. The second one is added
    // if `buttonText` was sent.
    onButtonPress: () => press(button),
    ...(buttonText && {
      buttonTextLabel: wordsOf(t, buttonText.label),
      buttonTextHint: wordsOf(t, restriction.buttonTextAccessibilityHint),
      onButtonTextPress: () => press(buttonText),
    }),
  };
}

export function restrictionFeedback(
  restriction: BookingRestrictionFragment,
  press: Press,
  t: Translate,
): Content {
  // `metadata` is spread last into the event's params, so a `type` or `step` in it replaces the
  // fixed one.
  const { title, message, button, secondaryAction, metadata } = restriction;
  return {
    type: 'attention',
    title: wordsOf(t, title) ?? '',
    description: wordsOf(t, message) ?? '',
    buttonLabel: wordsOf(t, button?.label?.value) ?? t('unknown_error.button'),
    buttonHint: wordsOf(t, button?.label?.accessibilityHint) ?? '',
    // The action and route lie on the restriction itself; its `button` holds just a label.
    onButtonPress: () => press(restriction),
    ...(secondaryAction && {
      buttonTextLabel: wordsOf(t, secondaryAction.label?.value),
      buttonTextHint: wordsOf(t, secondaryAction.label?.accessibilityHint) ?? '',
      onButtonTextPress: () => press(secondaryAction),
    }),
    trackEvent: {
      name: EVENT,
      params: { type: 'restriction', step: 'booking', ...fieldsOf(metadata) },
    },
  };
}
