/*
 * Derives the page to show after a booking from the page that was shown before it. The old primary
 * button's label decides between a request and a firm booking, and that one decision sets the
 * status, the tag's words and its variant together. The footer becomes a single button to the
 * bookings, and the other fields are carried over.
 */
import type { Translate } from '@/shell/i18n';
import type { SlotDetails } from './model';

const text = (value: string) => ({
  __typename: 'Text' as const,
  value: { __typename: 'Label' as const, value },
  accessibilityLabel: null,
  accessibilityHint: null,
});

/** The button of partners that approve each booking. */
const REQUEST = 'class_slot_details.action.request';

/**
 * Compares the translation key, not the words, so the result doesn't depend on the language. A
 * missing footer, action or label counts as no approval needed.
 */
function needsApproval({ footer }: SlotDetails) {
  const label = footer?.primaryAction?.label?.value;
  return label?.__typename === 'Translation' && label.key === REQUEST;
}

/** The page from before the booking, saying what is certain of it until it can be read again. */
export function asBooked(before: SlotDetails, t: Translate): SlotDetails {
  const isRequest = needsApproval(before);
  return {
    ...before,
    bookingStatus: isRequest ? 'PENDING' : 'RESERVED',
    tag: {
      __typename: 'ClassSlotDetailsBasicTag',
      icon: null,
      title: text(
        isRequest
          ? t('tags.pending', { ns: 'class_schedule' })
          : t('class_slot_details.tag.reserved.label'),
      ),
      variant: isRequest ? 'informative' : 'success',
      countdownInSeconds: null,
      trackData: null,
    },
    footer: {
      __typename: 'ClassSlotDetailsFooter',
      primaryAction: {
        __typename: 'ClassSlotDetailsActionNavigation',
        enabled: true,
        icon: null,
        label: text(t('class_slot_details.action.see_bookings')),
        methodType: 'navigate',
        screenName: 'Attendance',
        params: {},
        trackData: null,
      },
      secondaryAction: null,
    },
  };
}
