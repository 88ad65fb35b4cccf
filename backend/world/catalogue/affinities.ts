/*
 * Compares partners and activities by what they have in common, to suggest similar partners,
 * related activities and the activities offered most. The searchable words of all activities are
 * prepared once, on import, and reused for each search text.
 */
import { matcher, searchable, wordsOf } from '../words';
import { type Activity, activities } from './activities';
import { namesOf } from './activity-names';
import type { PartnerHit } from './search';
import type { Partner } from './types';

/** Partners with similar activities: the most similar first, and of equal ones the nearest. */
export function similarPartners(reference: Partner, around: PartnerHit[]): PartnerHit[] {
  const offered = new Set(reference.activities.map(({ id }) => id));
  // The shared activities divided by all different activities of the two. With three on the
  // reference, two here and one in common, that is 1 / (2 + 3 - 1) = 0.25. If neither has any, 0 /
  // 0 gives NaN, which fails the test "> 0" below, so the partner is left out.
  const likeness = ({ activities: own }: Partner) => {
    const shared = own.filter(({ id }) => offered.has(id)).length;
    return shared / (own.length + offered.size - shared);
  };
  // The filter makes a new array, so sorting leaves the caller's list in its order.
  return around
    .filter(({ partner }) => partner !== reference && likeness(partner) > 0)
    .sort((a, b) => likeness(b.partner) - likeness(a.partner) || a.metres - b.metres);
}

const names = activities.map((activity) => ({
  activity,
  words: searchable(...namesOf(activity)),
}));

/** Other activities of the categories that a search text belongs to. */
export function relatedActivities(text: string): Activity[] {
  if (wordsOf(text).length === 0) return [];
  const matches = matcher(text);
  const meant = names.filter(({ words }) => matches(words)).map(({ activity }) => activity);
  const categories = new Set(meant.map(({ category }) => category.id));
  // The check by reference works because both sides come from the same activities list. If only
  // Yoga is meant, this leaves Pilates and Barre.
  return activities.filter((each) => categories.has(each.category.id) && !meant.includes(each));
}

export function mostOffered(partners: Partner[]): { activity: Activity; count: number }[] {
  const counts = new Map<string, number>();
  for (const { id } of partners.flatMap((partner) => partner.activities)) {
    counts.set(id, (counts.get(id) ?? 0) + 1);
  }
  // Counting starts from the catalogue, so activities with equal counts stay in table order.
  return activities
    .map((activity) => ({ activity, count: counts.get(activity.id) ?? 0 }))
    .filter(({ count }) => count > 0)
    .sort((a, b) => b.count - a.count);
}
