/*
 * Tells how to reach, recognise and leave the screens for check-in, class booking, ratings and
 * notices about the plan. The rows are mostly plain data; what depends on the running back end,
 * such as a slot's id, comes from functions that get the scene. Those used as `arrange` change the
 * world before the app starts, then `link` or `params` opens the screen, and `ready` holds back
 * the presses. A booking made in `arrange` and the link that follows must choose the same class.
 */
import { until } from '../../support/control';
import { BACK, FIRST_SCREEN, OUTAGES, type Scene, SUBSCRIBERS, type Table } from '../row';
import { changeMember, classIn, doorOf, gym, HOUR, studio } from '../things';

/**
 * Switched off together for the older tab, which must still show the same button and ask for the
 * same operations as the newer one.
 */
const OLDER = {
  cib_enable_new_checkin_attendance: false,
  enable_new_attendance_booking_card: false,
};
/**
 * Both rows of WhatsNext need these. WhatsNextV2 is a route of its own and runs with the
 * showcase's settings.
 */
const OLDER_WHATS_NEXT = {
  whats_next_v2_enabled: false,
  stickiness_experiments: { whatsNext: true },
};
const CLOSE_STEPS = { id: 'check-in-steps-close' };
/**
 * At the door this shows that the screen is ready; in the next two rows it is the press that sends
 * the check-in. What follows depends on the member's `streamSeconds`: with 900 the row expects the
 * pending state, with 1 the confirmed one.
 */
const CHECK_IN = { id: 'check-in-button' };

/**
 * The slot's id is looked up for each scene. The 3 hours equal the default of `book`, so that a
 * row with both opens the class it has booked; change them together.
 */
const slotLink = async (scene: Scene, partner = gym) =>
  `vantora://slot-detail?slotId=${(await classIn(3, scene, partner)).id}`;

/**
 * Books through the back end instead of by presses, so the app starts with the booking in place.
 * As `arrange` it gets the scene alone, and `hours` stays 3.
 */
async function book(scene: Scene, hours = 3) {
  const { id: slotId } = await classIn(hours, scene);
  await scene.backend.call('POST', `members/${scene.visitor}/bookings`, { slotId });
}

/**
 * Books while the clock is 8 hours back, for classes 1, 3 and 5 hours after that time. Once the
 * clock is restored they lie 7, 5 and 3 hours in the past, and nobody has checked in.
 */
async function missThreeClasses(scene: Scene) {
  // The back end's clock is set as a distance from the real time in whole minutes: a time 8 hours
  // before the real one gives -480.
  const setClock = (time: number) => scene.backend.clock(Math.round((time - Date.now()) / 60_000));
  // A copy, so that classes are counted from the earlier time while `scene.now` keeps the one to
  // return to.
  const earlier = { ...scene, now: scene.now - 8 * HOUR };
  await setClock(earlier.now);
  for (const hours of [1, 3, 5]) await book(earlier, hours);
  // Without this the app would start 8 hours early, with the classes still to come.
  await setClock(scene.now);
}

/**
 * Waits until the recommendation is loaded; closed earlier, the celebration has no second sheet.
 * The trace of an earlier row doesn't count.
 */
async function untilRecommended({ backend }: Scene) {
  // Read before the polling starts, because the time of this request is the bound that each trace
  // is compared with.
  const asked = await backend.operation('whatsNextRecommendation');
  await until('the recommendation', async () => {
    const { at } = await backend.trace('whats_next_recommendation');
    return String(at) > String(asked.at);
  });
}

const atTheDoor = (scene: Scene) => ({ partner: doorOf(gym.slug, scene) });

/**
 * The form's address is on the scene's own back end, whose origin is known only at run time.
 */
const atTheBaths = (scene: Scene) => ({
  partner: { ...doorOf('harbour-baths', scene), formUrl: `${scene.backend.origin}/site/` },
});

const words = (value: string) => ({ __typename: 'Label', value });

/**
 * Shared by both rows of the tab, which differ only in their flags. The operations of the prompts
 * are in `adds`, since the tab works without them. `buttons` is set because this failure doesn't
 * offer "Try again".
 */
const TAB = {
  needs: ['attendanceCheckinWalkin', 'userCountry', 'attendanceCheckinBooking'],
  buttons: [{ id: 'attendance-walkin-refresh' }, 'Refresh page'],
  adds: [
    'attendanceFastCheckin',
    'userConditions',
    'scheduledDowngrade',
    'LastAttendance',
    'getActivitySuggestions',
    'ActivityTags',
    'NotificationConfig',
    'usageStatementFeature',
    // Its prompts
    'paymentStatus',
    'familyMemberOrderSuspended',
    'whatsNextValidation',
    'whatsNextValidationV2',
    'ratingsStimulus',
    'pushPartnerDetails',
    'partnerCheckIn',
    'fesAnnoucementUserData',
    'updateEmailClaimUserData',
    'fesAnnouncement',
    'updateEmailClaim',
    'decliningUsageStructure',
  ],
  later: [
    'checkInBooking',
    'submitPartnerActivities',
    'registerNotification',
    'updateFamilyMemberNotification',
  ],
};

/**
 * `satisfies` checks each row against the parameters of its route but keeps the exact keys. With
 * `Partial<Table>` as the declared type, every route would be optional, and the merged table could
 * no longer prove that none is left out.
 */
export const attendance = {
  Attendance: [
    {
      view: 'newer',
      visitors: SUBSCRIBERS,
      shows: { id: 'button-partner' },
      leave: FIRST_SCREEN,
      asks: TAB,
    },
    {
      view: 'older',
      visitors: SUBSCRIBERS,
      flags: OLDER,
      shows: { id: 'button-partner' },
      leave: FIRST_SCREEN,
      asks: TAB,
    },
    {
      view: 'choosing an activity',
      visitors: ['sub'],
      presses: [gym.name],
      shows: 'Choose Gym floor',
      leave: /^Close the activities/,
    },
  ],
  CheckInSteps: [
    {
      view: 'at the door',
      visitors: SUBSCRIBERS,
      params: atTheDoor,
      shows: CHECK_IN,
      leave: CLOSE_STEPS,
      asks: {
        adds: ['checkInWalkInProductRestrictions', 'checkInWalkInPeakHours', 'registrationForm'],
      },
    },
    {
      view: 'pending',
      visitors: ['sub'],
      arrange: changeMember({ streamSeconds: { checkin: 900 } }),
      once: true,
      params: atTheDoor,
      presses: [CHECK_IN],
      shows: { id: 'check-in-steps-PENDING' },
      leave: CLOSE_STEPS,
      asks: {
        needs: ['checkInWalkIn'],
        later: ['checkInWalkInTransaction', 'checkInCancellation'],
        leaves: ['offline', 'silent'],
        sends: true,
        returnsToPress: ['failing'],
      },
    },
    {
      view: 'confirmed',
      visitors: ['sub'],
      flags: {
        ratings_settings: { stimulus: { enable: false } },
        enable_in_app_review_flow: false,
      },
      arrange: changeMember({ streamSeconds: { checkin: 1 } }),
      once: true,
      params: atTheDoor,
      presses: [CHECK_IN],
      shows: { id: 'check-in-steps-CONFIRMED' },
      leave: CLOSE_STEPS,
    },
  ],
  CheckInRequirements: [
    {
      visitors: ['sub'],
      params: atTheBaths,
      shows: { id: 'check-in-requirements' },
      leave: 'Notice about your check-in',
    },
  ],
  CheckInRequirementsFeedback: [
    {
      visitors: ['sub'],
      params: atTheBaths,
      shows: { id: 'check-in-requirements-feedback' },
      leave: /^Close/,
    },
  ],
  CheckInActivities: [
    {
      visitors: ['sub'],
      // Takes `product` out of the partner and offers it in the list of `walkInProducts` instead.
      params(scene) {
        const { product, ...partner } = doorOf(gym.slug, scene);
        // One product that can be chosen and one that can't, with its restriction, so the screen
        // has both kinds to draw.
        const products = [
          { ...product, enabled: true },
          { id: 'sauna', name: 'Recovery zone', enabled: false, restriction: 'Summit only' },
        ];
        const walkInProducts = { title: 'Walk in for', products };
        return { partner: { ...partner, address: gym.address.full, walkInProducts } };
      },
      shows: 'Walk in for',
      leave: BACK,
    },
  ],
  CheckInUsage: [
    {
      visitors: SUBSCRIBERS,
      params: () => ({}),
      shows: { id: 'usage-standard' },
      leave: BACK,
      asks: { needs: ['checkInUsage'] },
    },
  ],
  PeakOffPeakHoursFeedback: [
    {
      visitors: ['sub'],
      // The texts come with the parameters and not from the back end, so the row has no `asks`,
      // and `shows` must repeat the title exactly, curly apostrophe included.
      params: () => ({
        title: words('It’s peak time right now'),
        description: words('Your plan includes this partner outside its peak hours.'),
        primaryAction: { label: words('Find another place'), route: { name: 'Explore' } },
      }),
      shows: 'It’s peak time right now',
      leave: 'Close window',
    },
  ],
  ProductRestrictionsFeedback: [
    {
      visitors: ['sub'],
      // Texts are nested one level deeper here than in the notice about peak hours: the string is
      // at `title.value.value`.
      params: () => ({
        title: { value: words('You’ve reached the weekly limit') },
        message: { value: words('Cadence Studio takes two of your bookings a week.') },
        primaryAction: { label: { value: words('Find another class') } },
      }),
      shows: 'You’ve reached the weekly limit',
      leave: 'Close window',
    },
  ],

  ClassSlotDetails: [
    {
      view: 'open',
      visitors: [...SUBSCRIBERS, 'mem'],
      link: slotLink,
      shows: 'What to expect',
      leave: BACK,
      asks: {
        needs: ['classSlotDetailsQuery'],
        later: ['classSlotDetailsUserQuery', 'bookingPaywallScreen'],
        visitors: ['sub', 'mem'],
      },
    },
    {
      view: 'just booked',
      visitors: ['sub'],
      link: slotLink,
      presses: ['Book class'],
      once: true,
      shows: 'You’re booked',
      leave: BACK,
      asks: {
        needs: ['bookingAttendance'],
        later: ['cancelBookedAttendance', 'registrationForm'],
        returnsToPress: OUTAGES,
        sends: true,
      },
    },
    {
      view: 'booked',
      visitors: ['sub'],
      arrange: book,
      link: slotLink,
      shows: 'Manage booking',
      leave: BACK,
    },
    {
      view: 'cancelling',
      visitors: ['sub'],
      arrange: book,
      link: slotLink,
      presses: ['Manage booking', 'Cancel booking'],
      shows: { id: 'DynamicBottomSheetModal_visible' },
      leave: 'Close window',
      backTo: 'What to expect',
    },
    {
      view: 'warning of late cancelling',
      visitors: ['sub'],
      // Wrapped in a function to pass `studio`; used directly, `slotLink` falls back to the gym.
      // There the same press books at once, as in "just booked", while here a warning comes first.
      link: (scene) => slotLink(scene, studio),
      presses: ['Book class'],
      shows: 'Can you make it?',
      leave: 'Close window',
      backTo: 'What to expect',
    },
    {
      view: 'map apps',
      visitors: ['sub'],
      link: slotLink,
      presses: [/^Ironworks Gym, /],
      shows: 'Open in Google Maps',
      leave: 'Copy address',
      backTo: 'What to expect',
    },
  ],
  BookingPaywallFeedback: [
    {
      visitors: ['sub'],
      arrange: missThreeClasses,
      link: 'vantora://booking-paywall-feedback',
      shows: 'Unlock',
      leave: /^Close/,
      asks: { needs: ['bookingPaywallScreen'], later: ['bookingPaywall'] },
    },
  ],
  BookingPaywallCheckoutFeedback: [
    {
      view: 'paid',
      visitors: ['sub'],
      link: 'vantora://booking-paywall-checkout-feedback?status=success',
      shows: /Your favorite classes await/,
      leave: 'Close window',
    },
  ],

  Ratings: [
    {
      visitors: ['sub'],
      params: () => ({ partnerDetails: { partnerId: gym.id, partnerName: gym.name } }),
      shows: `How was your visit to ${gym.name}?`,
      leave: 'Close rating',
      asks: {
        later: [
          'ratingTags',
          'ratePartner',
          'getActivitySuggestions',
          'ActivityTags',
          'submitPartnerActivities',
        ],
      },
    },
  ],
  WhatsNext: [
    {
      visitors: ['sub'],
      flags: OLDER_WHATS_NEXT,
      // Closing leads to the recommendation if that was loaded in time.
      arrange: ({ backend }) =>
        backend.fault({
          match: 'whatsNextRecommendation',
          data: { whatsNextRecommendation: null },
          times: 0,
        }),
      params: () => ({ entryType: 'PUSH' }),
      shows: 'You made it!',
      leave: 'Close',
      asks: { later: ['whatsNextRecommendation'] },
    },
    {
      view: 'recommending',
      visitors: ['sub'],
      flags: OLDER_WHATS_NEXT,
      // Opened like the row above but without its fault, so the recommendation can arrive. The
      // first "Close" then leads to "Discover" instead of off the screen, which is why `ready`
      // must wait before that press.
      params: () => ({ entryType: 'PUSH' }),
      ready: untilRecommended,
      presses: ['Close'],
      once: true,
      shows: /^Discover /,
      leave: 'Close',
    },
  ],
  WhatsNextV2: [
    {
      visitors: ['sub'],
      // With a recommendation given and no check-ins to celebrate, the row expects "Discover" at
      // once, without the "Close" that the older screen needs first.
      params: () => ({
        entryType: 'STIMULUS',
        checkInIndexToShow: 0,
        whatsNextEntityRecommendations: [{ recommendation: true, entity: 'app' }],
        checkIns: [],
      }),
      shows: /^Discover /,
      leave: 'Close',
      asks: { needs: ['whatsNextRecommendationV2'] },
    },
  ],
  DecliningUsage: [
    {
      visitors: ['sub'],
      link: `vantora://declining-usage?partnerId=${gym.id}&variant=a`,
      isPushed: true,
      shows: `How about a visit to ${gym.name} this week?`,
      leave: 'Close',
    },
  ],
  ChangePlansFeedback: [
    {
      visitors: ['sub'],
      params: () => ({
        title: 'Open practice is changing plans',
        message: 'From next month it is included from Flow up.',
        dontShowThisAgainLabel: 'Don’t show this again',
        button: { label: 'See plans', action: 'NAVIGATE', route: { name: 'Settings' } },
      }),
      shows: 'Open practice is changing plans',
      leave: /^Close/,
    },
  ],
  PausedPlanFeedbackModal: [
    {
      visitors: ['pau'],
      presses: [gym.name],
      shows: 'Resume my plan',
      leave: /^Close/,
      asks: {
        needs: ['userConditions'],
        buttons: ['Close'],
        later: ['reactivationSubscriptionFromPause'],
        leaves: OUTAGES,
      },
    },
  ],
} satisfies Partial<Table>;
