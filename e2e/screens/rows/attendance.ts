import { BACK, ELIGIBLE, FIRST_SCREEN, type Scene, SUBSCRIBERS, type Table } from '../row';
import { changeMember, classIn, doorOf, gym } from '../things';

const OLDER = {
  cib_enable_new_checkin_attendance: false,
  enable_new_attendance_booking_card: false,
};
const CLOSE_STEPS = { id: 'check-in-steps-close' };
const CHECK_IN = { id: 'check-in-button' };

const slotLink = async (scene: Scene) =>
  `vantora://slot-detail?slotId=${(await classIn(3, scene)).id}`;

async function book(scene: Scene) {
  const { id: slotId } = await classIn(3, scene);
  await scene.backend.call('POST', `members/${scene.visitor}/bookings`, { slotId });
}

const atTheDoor = (scene: Scene) => ({ partner: doorOf(gym.slug, scene) });

const atTheBaths = (scene: Scene) => ({
  partner: { ...doorOf('harbour-baths', scene), formUrl: `${scene.backend.origin}/site/` },
});

const words = (value: string) => ({ __typename: 'Label', value });

export const attendance = {
  Attendance: [
    { view: 'newer', visitors: SUBSCRIBERS, shows: { id: 'button-partner' }, leave: FIRST_SCREEN },
    {
      view: 'older',
      visitors: SUBSCRIBERS,
      flags: OLDER,
      shows: { id: 'button-partner' },
      leave: FIRST_SCREEN,
    },
    {
      view: 'choosing an activity',
      visitors: ['sub', 'fam'],
      presses: [{ id: 'button-partner' }],
      shows: 'Choose Gym floor',
      leave: 'Close',
    },
  ],
  CheckInSteps: [
    {
      view: 'at the door',
      visitors: SUBSCRIBERS,
      params: atTheDoor,
      shows: CHECK_IN,
      leave: CLOSE_STEPS,
    },
    {
      view: 'pending',
      visitors: ['sub', 'fam'],
      arrange: changeMember({ streamSeconds: { checkin: 900 } }),
      params: atTheDoor,
      presses: [CHECK_IN],
      shows: { id: 'check-in-steps-PENDING' },
      leave: CLOSE_STEPS,
    },
    {
      view: 'confirmed',
      visitors: ['sub', 'fam'],
      arrange: changeMember({ streamSeconds: { checkin: 1 } }),
      params: atTheDoor,
      presses: [CHECK_IN],
      shows: { id: 'check-in-steps-CONFIRMED' },
      leave: CLOSE_STEPS,
    },
  ],
  CheckInRequirements: [
    {
      visitors: SUBSCRIBERS,
      params: atTheBaths,
      shows: { id: 'check-in-requirements' },
      leave: /^Close/,
    },
  ],
  CheckInRequirementsFeedback: [
    {
      visitors: SUBSCRIBERS,
      params: atTheBaths,
      shows: { id: 'check-in-requirements-feedback' },
      leave: /^Close/,
    },
  ],
  CheckInActivities: [
    {
      visitors: SUBSCRIBERS,
      params(scene) {
        const { product, ...partner } = doorOf(gym.slug, scene);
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
    { visitors: SUBSCRIBERS, params: () => ({}), shows: { id: 'usage-standard' }, leave: BACK },
  ],
  PeakOffPeakHoursFeedback: [
    {
      visitors: SUBSCRIBERS,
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
      visitors: SUBSCRIBERS,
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
    { view: 'open', visitors: ELIGIBLE, link: slotLink, shows: gym.address.full, leave: /^Close/ },
    {
      view: 'just booked',
      visitors: ['sub', 'fam'],
      link: slotLink,
      presses: ['Book class'],
      shows: /You’re booked/,
      leave: /^Close/,
    },
    {
      view: 'cancelling',
      visitors: ['sub', 'fam'],
      arrange: book,
      link: slotLink,
      presses: ['Cancel booking'],
      shows: 'Cancel this booking?',
      leave: /^Keep/,
    },
  ],
  BookingPaywallFeedback: [
    {
      visitors: SUBSCRIBERS,
      link: 'vantora://booking-paywall-feedback',
      shows: 'Unlock',
      leave: /^Close/,
    },
  ],
  BookingPaywallCheckoutFeedback: [
    {
      view: 'paid',
      visitors: SUBSCRIBERS,
      link: 'vantora://booking-paywall-checkout-feedback?status=success',
      shows: /Your favorite classes await/,
      leave: 'Continue',
    },
    {
      view: 'failed',
      visitors: ['sub'],
      link: 'vantora://booking-paywall-checkout-feedback?status=error',
      shows: 'Maybe later',
      leave: 'Maybe later',
    },
  ],

  Ratings: [
    {
      visitors: SUBSCRIBERS,
      params: () => ({ partnerDetails: { partnerId: gym.id, partnerName: gym.name } }),
      shows: `How was your visit to ${gym.name}?`,
      leave: 'Close',
    },
  ],
  WhatsNext: [
    {
      visitors: ['sub'],
      flags: { whats_next_v2_enabled: false, stickiness_experiments: { whatsNext: true } },
      link: 'vantora://whats-next',
      shows: /^Discover /,
      leave: 'Close',
    },
  ],
  WhatsNextV2: [
    {
      visitors: SUBSCRIBERS,
      params: () => ({
        entryType: 'STIMULUS',
        checkInIndexToShow: 0,
        whatsNextEntityRecommendations: [{ recommendation: true, entity: 'app' }],
        checkIns: [],
      }),
      shows: /^Discover /,
      leave: 'Close',
    },
  ],
  DecliningUsage: [
    {
      visitors: SUBSCRIBERS,
      link: `vantora://declining-usage?partnerId=${gym.id}&variant=a`,
      shows: `How about a visit to ${gym.name} this week?`,
      leave: 'Close',
    },
  ],
  ChangePlansFeedback: [
    {
      visitors: SUBSCRIBERS,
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
      presses: [{ id: 'button-partner' }],
      shows: 'Resume my plan',
      leave: /^Close/,
    },
  ],
} satisfies Partial<Table>;
