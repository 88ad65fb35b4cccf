/*
 * Presents partners similar to a given one, either as a widget or as a sentence that explains
 * them. Both go through shownFor, so for the same hits and reference the sentence describes
 * exactly the partners that the widget shows.
 */
import { ratingOf } from '../../../world/attendance/ratings';
import { similarPartners } from '../../../world/catalogue/affinities';
import { findPartner } from '../../../world/catalogue/partners';
import type { PartnerHit } from '../../../world/catalogue/search';
import type { Partner } from '../../../world/catalogue/types';
import { addressOf, distanceText } from '../../base';
import { placePictures } from './collections';
import type { Reader } from './reader';
import { studioStoryPhotos } from './stories';
import type { Widget } from './widget';

const MOST = 8;

/** Similar partners that have a photo and are not on the page yet. */
function shownFor(reference: Partner, around: PartnerHit[]) {
  const taken = new Set([...studioStoryPhotos(), ...placePictures]);
  const cards = similarPartners(reference, around).flatMap((hit) => {
    // A photo is marked as taken once chosen, so two partners with the same photo never both show
    // it. The second uses its next free photo or is left out.
    const photo = hit.partner.photos.find((each) => !taken.has(each));
    if (!photo) return [];
    taken.add(photo);
    return [{ ...hit, photo }];
  });
  // The cut comes last, so partners without a free photo do not use up any of the eight places.
  return cards.slice(0, MOST);
}

/**
 * An id that matches no partner gives undefined, which the start page can place directly in its
 * list.
 */
export function similarWidget(reader: Reader, around: PartnerHit[], id = ''): Widget | undefined {
  const reference = findPartner(id);
  if (!reference) return undefined;
  return {
    id: 'SIMILAR_PARTNERS',
    component: 'SIMILAR_PARTNERS_LIST',
    title: 'similar_partners.title',
    entityType: 'facility',
    referencePartner: { id: reference.id, name: reference.name },
    widgetItems: shownFor(reference, around).map(({ partner, metres, photo }) => ({
      __typename: 'ExploreWidgetSimilarPartners',
      id: partner.id,
      name: partner.name,
      logo: addressOf(reader, partner.logo),
      photo: addressOf(reader, photo),
      rating: ratingOf(reader.world, partner).average,
      formattedDistance: distanceText(reader, metres),
    })),
  };
}

export function explainSimilar(reader: Reader, around: PartnerHit[], reference: Partner): string {
  const shown = shownFor(reference, around);
  // Without this check the smallest distance of an empty list would be Infinity.
  if (shown.length === 0) return '';
  const offered = new Set(shown.flatMap(({ partner }) => partner.activities.map(({ id }) => id)));
  // Names at most three activities, in the reference's order. If it has yoga, boxing and swimming,
  // and the shown partners offer swimming and yoga, the sentence names yoga and swimming.
  const shared = reference.activities.filter(({ id }) => offered.has(id)).slice(0, 3);
  return reader.t('similar', {
    partner: reference.name,
    activities: new Intl.ListFormat(reader.language).format(shared.map(reader.nameOf)),
    distance: distanceText(reader, Math.min(...shown.map(({ metres }) => metres))),
  });
}
