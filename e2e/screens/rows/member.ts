import { uuidOf } from '../../../backend/world/random';
import { BACK, EVERY_MEMBER, FIRST_SCREEN, MEMBERS, SUBSCRIBERS, type Table } from '../row';
import { gym } from '../things';

const PROFILE = 'vantora://profile';
const PAGE_BACK = { inPage: 'Back' };

export const member = {
  Profile: [
    {
      visitors: SUBSCRIBERS,
      presses: [{ id: 'TabItem2' }],
      shows: { id: 'profile-check-in-count' },
      leave: { id: 'TabItem0' },
    },
    {
      view: 'without a plan',
      visitors: ['mem', 'ine'],
      link: PROFILE,
      shows: { id: 'profile-check-in-count' },
      leave: BACK,
    },
  ],
  Settings: [
    { visitors: EVERY_MEMBER, link: 'vantora://settings', shows: 'Terms of use', leave: 'Back' },
  ],
  TermsOfUse: [
    {
      visitors: ['mem', 'ine'],
      params: () => undefined,
      shows: { inPage: 'Your membership' },
      leave: 'Back',
    },
  ],
  BadgesList: [
    { visitors: MEMBERS, link: 'vantora://badges-list', shows: { id: 'badges-list' }, leave: BACK },
  ],
  BadgeDetails: [
    {
      visitors: ['sub'],
      link: `vantora://badge-details?id=${uuidOf('badge/lifetime.10_check_ins')}`,
      shows: /^Earned on/,
      leave: BACK,
      backTo: { id: 'badges-list' },
    },
  ],

  FindAPlan: [
    { visitors: ['mem'], shows: { inPage: 'See Flow' }, leave: FIRST_SCREEN },
    {
      view: 'without an employer',
      visitors: ['ine'],
      shows: { inPage: 'Plans come with an employer' },
      leave: FIRST_SCREEN,
    },
  ],
  KestovaPlusRecommendation: [
    { visitors: ['mem'], params: () => ({}), shows: PAGE_BACK, leave: PAGE_BACK },
  ],
  PlanRecommendation: [
    {
      visitors: ['mem'],
      params: () => ({ planId: 'plan-flow' }),
      shows: 'Get Flow',
      leave: /^Close/,
    },
  ],
  PurchaseDetails: [
    {
      visitors: MEMBERS,
      params: () => ({ planId: 'plan-summit' }),
      shows: { inPage: 'Nearest to you' },
      leave: PAGE_BACK,
    },
  ],
  PlansCoverage: [
    {
      visitors: MEMBERS,
      params: () => ({ partnerId: gym.id }),
      shows: { inPage: `Plans for ${gym.name}` },
      leave: PAGE_BACK,
    },
  ],

  Feedback: [
    {
      visitors: MEMBERS,
      link: 'vantora://challenge?id=0a1b2c3d-1111-4222-8333-444455556666',
      shows: 'This challenge isn’t available',
      leave: 'Got it',
    },
  ],
  FeedbackModal: [
    {
      visitors: ['sub'],
      params: () => ({
        feedback: {
          type: 'success',
          title: 'All set',
          description: 'Your changes are saved.',
          buttonText: 'Got it',
        },
      }),
      shows: 'All set',
      leave: 'Got it',
    },
  ],
} satisfies Partial<Table>;
