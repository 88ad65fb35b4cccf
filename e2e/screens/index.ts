/*
 * Merges the tables of all areas into one and flattens it into a list, in which each view becomes
 * a row with its route and title, such as `ChallengePage, owned`. A route with a `passage` gives
 * no row.
 */
import type { RouteName } from '../../src/navigation/routes';
import type { Mark, Row, Table, Visitor } from './row';
import { attendance } from './rows/attendance';
import { challenges } from './rows/challenges';
import { explore } from './rows/explore';
import { member } from './rows/member';
import { partners } from './rows/partners';
import { wayIn } from './rows/way-in';

export type { Mark, Row, Scene, Visitor } from './row';

/** A route without a row doesn't compile. */
const table: Table = { ...wayIn, ...attendance, ...explore, ...partners, ...challenges, ...member };

/** What the first screen shows to this visitor if no prompt covers it. */
export function homeOf(visitor: Visitor): Mark {
  if (visitor === 'nobody') return { id: 'walkthrough-skip' };
  if (visitor === 'nut') return 'Label Lens';
  if (visitor === 'ine') return { inPage: 'Plans come with an employer' };
  // Members not named above fall through to the partner button, those with a paused or suspended
  // plan too.
  return visitor === 'mem' ? { inPage: 'See Flow' } : { id: 'button-partner' };
}

/**
 * `Object.keys` returns plain strings, which can't index the table until they are narrowed.
 */
const isRoute = (name: string): name is RouteName => name in table;

export const rows: readonly Row[] = Object.keys(table)
  .filter(isRoute)
  .flatMap((route) => {
    const views = table[route];
    if ('passage' in views) return [];
    return views.map((view) => ({
      ...view,
      route,
      title: view.view ? `${route}, ${view.view}` : route,
    }));
  });
