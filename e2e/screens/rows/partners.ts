/*
 * Covers the pages of partners and of apps, with their galleries, ratings, hours and classes. Most
 * rows use the same gym, opened by its link or by parameters built from the catalogue, so the ids
 * agree with the back end's world. The details behind a page are reached by a press on it, and
 * leaving them leads back to that page.
 */
import { partnerOf } from '../../../backend/world/catalogue/partners';
import { BACK, EVERY_MEMBER, FIRST_SCREEN, MEMBERS, type Scene, type Table } from '../row';
import { classIn, GYM, gym } from '../things';

const APP = 'vantora://apps/stillpond';
/**
 * The gym's id and name don't depend on the scene, so unlike `photosOf` this needs no argument.
 */
const atTheGym = () => ({ partnerId: gym.id, partnerName: gym.name });

/**
 * A path serves as the photo's id and, joined to the origin, as its address, so it must begin with
 * a slash. Both galleries expect "1/5", which holds only while the gym has five photos.
 */
const photosOf = ({ backend }: Scene) =>
  gym.photos.map((path) => ({ id: path, uri: backend.origin + path }));

export const partners = {
  PartnerPage: [
    {
      visitors: EVERY_MEMBER,
      link: GYM,
      shows: { id: 'contactList' },
      leave: BACK,
      asks: {
        needs: ['partnerDetails'],
        adds: [
          'PartnerActivities',
          'getUserOfferProductStandard',
          'PartnerPeakHours',
          'partnerProductRestriction',
          'partnerBasicData',
          'partnerRating',
          'partnerMinimumPlan',
        ],
        later: ['favorite', 'unfavorite', 'FeedbackOnReviewsSummary'],
        visitors: ['sub', 'mem', 'nut'],
      },
    },
    {
      view: 'exclusive',
      visitors: ['sub', 'mem'],
      link: 'vantora://partners/linden-yoga-loft',
      shows: { id: 'contactList' },
      leave: BACK,
    },
    {
      view: 'closed',
      visitors: ['sub'],
      link: 'vantora://partners/mill-street-strength',
      shows: { id: 'contactList' },
      leave: BACK,
    },
  ],
  PartnerProductRestrictions: [
    {
      visitors: MEMBERS,
      // The id is looked up by the partner's slug, so the row needs no copy of it.
      params: () => ({ partnerId: partnerOf('willow-house').id }),
      shows: 'See all plans',
      leave: BACK,
      asks: { needs: ['partnerProductRestriction'], adds: ['partnerBasicData'] },
    },
  ],
  PartnerRatings: [
    {
      visitors: MEMBERS,
      params: atTheGym,
      shows: { id: 'Review' },
      leave: BACK,
      asks: { needs: ['partnerRating', 'partnerReviews'], later: ['FeedbackOnReviewsSummary'] },
    },
  ],
  AboutPartner: [
    {
      visitors: MEMBERS,
      link: GYM,
      presses: [/^About Ironworks Gym/],
      shows: 'Amenities',
      leave: BACK,
      backTo: { id: 'contactList' },
      asks: { needs: ['aboutPartner'] },
    },
  ],
  PartnerGallery: [
    {
      visitors: MEMBERS,
      // `index` counts from 0 and the screen from 1, so 0 shows as "1/5". The logo is a path too
      // and needs the origin in front.
      params: (scene) => ({
        partner: { id: gym.id, title: gym.name, logo: scene.backend.origin + gym.logo },
        photos: photosOf(scene),
        index: 0,
      }),
      shows: '1/5',
      leave: BACK,
    },
  ],
  PartnerOpeningHours: [
    {
      visitors: MEMBERS,
      params: atTheGym,
      shows: /Hours may differ/,
      leave: BACK,
      asks: { needs: ['openingHours'] },
    },
  ],
  ClassSchedule: [
    {
      visitors: MEMBERS,
      params: atTheGym,
      shows: { id: /^result-item-/ },
      leave: BACK,
      asks: {
        needs: [
          'exploreClassScheduleFilters',
          'exploreClassScheduleAvailability',
          'exploreClassSchedule',
        ],
      },
    },
  ],
  ClassDetails: [
    {
      visitors: MEMBERS,
      // The route wants the id of the class, not that of the slot which `classIn` finds and the
      // links to slots use. It is turned into a string for the parameter.
      params: async (scene) => ({
        classId: String((await classIn(3, scene)).gymClass.id),
        partnerId: gym.id,
      }),
      shows: 'How to prepare',
      leave: BACK,
      asks: { needs: ['classDetails'] },
    },
  ],

  AppsList: [
    { visitors: ['nut'], shows: 'Label Lens', leave: FIRST_SCREEN, asks: { needs: ['appsList'] } },
  ],
  AppPage: [
    {
      visitors: EVERY_MEMBER,
      link: APP,
      shows: /^About Stillpond/,
      leave: BACK,
      asks: {
        needs: ['appPage'],
        later: ['partnerMinimumPlan', 'appActivationLink'],
        visitors: ['sub', 'nut'],
      },
    },
  ],
  AppGallery: [
    {
      visitors: MEMBERS,
      // No `index` is given here, and the gallery is still expected to open at the first photo.
      params: (scene) => ({ photos: photosOf(scene) }),
      shows: '1/5',
      leave: BACK,
    },
  ],
  AboutApp: [
    {
      visitors: MEMBERS,
      link: APP,
      presses: [/^About Stillpond/],
      shows: 'Already a subscriber?',
      leave: BACK,
      backTo: /^About Stillpond/,
    },
  ],
} satisfies Partial<Table>;
