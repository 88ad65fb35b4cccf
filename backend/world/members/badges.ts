/*
 * Computes a member's badges on each call: milestones from their visits, event badges from
 * `member.awards`. Both go through `badge`, which derives the id from the stem alone, so
 * `findBadge` can compute the list again and still match an id it gave out earlier.
 */
import type { Motif } from '../../pictures/names';
import { visitsOf } from '../attendance/visits';
import { uuidOf } from '../random';
import type { World } from '../world';
import type { Member } from './member';

export interface Badge {
  /** The badge's id, which is the same for all members. */
  id: string;
  /** The first part of its texts' keys: `<stem>.title` and `<stem>.description`. */
  stem: string;
  motif: Motif;
  earnedAt: number;
}

const MILESTONES: [visits: number, motif: Motif][] = [
  [1, 'seedling'],
  [10, 'fire'],
  [50, 'biceps'],
  [100, 'medal'],
  [200, 'star'],
  [500, 'trophy'],
  [1000, 'rocket'],
  [2000, 'gem'],
  [4000, 'crown'],
];

const AWARD_MOTIFS: Record<string, Motif> = {
  summer_start_2025: 'sunrise',
  winter_start_2025: 'mountain',
  kestova_anniversary: 'party',
};

function badge(stem: string, motif: Motif, earnedAt: number): Badge {
  return { id: uuidOf(`badge/${stem}`), stem, motif, earnedAt };
}

/** The member's badges, newest first. */
export function badgesOf(world: World, member: Member): Badge[] {
  // `visitsOf` gives the latest visit first. Reversed, index `count - 1` is the visit that reached
  // the milestone: with 12 visits, indexes 0 and 9 exist and give two badges, dated by those
  // visits.
  const visits = visitsOf(world, member).reverse();
  const forVisits = MILESTONES.flatMap(([count, motif]) => {
    const visit = visits[count - 1];
    const stem = count === 1 ? 'lifetime.1_check_in' : `lifetime.${count}_check_ins`;
    return visit ? [badge(stem, motif, visit.at)] : [];
  });
  // An award whose stem has no motif in the table gets the runner.
  const awarded = member.awards.map(({ stem, at }) =>
    badge(stem, AWARD_MOTIFS[stem] ?? 'runner', at),
  );
  return [...forVisits, ...awarded].sort((a, b) => b.earnedAt - a.earnedAt);
}

export function findBadge(world: World, member: Member, id: string): Badge | undefined {
  return badgesOf(world, member).find((earned) => earned.id === id);
}
