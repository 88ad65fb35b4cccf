import { memo } from '../memo';
import { seeded, uuidOf } from '../random';
import { ofAnyPlace, ofRooms, ofTrainers, praise, reservations } from './content/opinions';
import { facilities } from './partners';
import type { Partner, Review } from './types';

/**
 * The number of reviews of some partners, for tests: more than two pages, exactly two, and less
 * than one.
 */
const knownCounts: Record<string, number> = {
  'ironworks-gym': 45,
  'harbour-baths': 40,
  'cadence-studio': 7,
};

const SUMMED_UP_FROM = 10;

const written = memo<Review[]>(200);

/** The built-in reviews of a partner, newest first. They are part of its histogram. */
export function reviewsOf(partner: Partner): readonly Review[] {
  return written(partner.id, () => {
    const random = seeded(`reviews ${partner.slug}`);
    const count = knownCounts[partner.slug] ?? random.between(6, 18);
    const own = partner.kind === 'trainer' ? ofTrainers : ofRooms[partner.room];
    const general = partner.kind === 'trainer' ? [] : random.shuffle(ofAnyPlace);
    const unwritten = [...partner.histogram];
    const opinions = [...own, ...general].filter(([score]) => {
      const left = unwritten[score - 1] ?? 0;
      unwritten[score - 1] = left - 1;
      return left > 0;
    });

    let daysAgo = 0;
    return random.shuffle(opinions.slice(0, count)).map(([score, text], place) => {
      daysAgo += random.between(place === 0 ? 0 : 1, partner.isNew ? 2 : 7);
      return { id: uuidOf(`review ${partner.slug} ${place}`), score, text, daysAgo };
    });
  });
}

export interface ReviewsSummary {
  id: string;
  language: string;
  text: string;
}

const summaryIdOf = (partner: Partner) => uuidOf(`summary ${partner.slug}`);

/** A summary of the reviews, or null if there are too few. */
export function summaryOf(partner: Partner): ReviewsSummary | null {
  if (reviewsOf(partner).length < SUMMED_UP_FROM) return null;
  const reservation = seeded(`summary ${partner.slug}`).pick(reservations);
  return {
    id: summaryIdOf(partner),
    language: 'en',
    text: `${praise[partner.room]} ${reservation}`,
  };
}

export function findSummary(id: string): ReviewsSummary | undefined {
  const partner = facilities().find((each) => summaryIdOf(each) === id);
  return (partner && summaryOf(partner)) ?? undefined;
}
