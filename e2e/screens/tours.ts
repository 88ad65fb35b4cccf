import { rows } from './index';
import type { Row, Visitor } from './row';

/** Rows that are tested one after the other with one sign-in. */
interface Tour {
  /** Contains the titles of all its rows. */
  title: string;
  visitor: Visitor;
  rows: readonly [Row, ...Row[]];
}

/** The most rows of a tour, so that the tours can be divided among the workers. */
const LONGEST = 6;

const goesAlone = ({ arrange, once, leave }: Row, visitor: Visitor) =>
  arrange || once || visitor === 'nobody' || (typeof leave === 'object' && 'never' in leave);

interface Stop {
  row: Row;
  visitor: Visitor;
}

const titleOf = (visitor: Visitor, stops: readonly Row[]) =>
  `${stops.map(({ title }) => title).join('; ')}: opens cleanly for ${visitor}, and can be left`;

/**
 * If the chosen pattern (`-g`) names single screens, only these are tested, without the rest of
 * their tours.
 */
function choose(stops: Stop[]): Stop[] {
  const { CHOSEN_JOURNEYS } = process.env;
  if (!CHOSEN_JOURNEYS) return stops;
  const pattern = new RegExp(CHOSEN_JOURNEYS, 'i');
  const chosen = stops.filter(({ row, visitor }) => pattern.test(titleOf(visitor, [row])));
  // The pattern may match the title of a whole tour instead.
  return chosen.length > 0 ? chosen : stops;
}

function gather(): Tour[] {
  const groups = new Map<string, { visitor: Visitor; rows: [Row, ...Row[]] }>();
  const all = rows.flatMap((row) => row.visitors.map((visitor) => ({ row, visitor })));
  for (const { row, visitor } of choose(all)) {
    let key = visitor + (goesAlone(row, visitor) ? row.title : JSON.stringify(row.flags));
    while (groups.get(key)?.rows.length === LONGEST) key += '+';
    const group = groups.get(key);
    if (group) group.rows.push(row);
    else groups.set(key, { visitor, rows: [row] });
  }
  return [...groups.values()].map((group) => ({
    ...group,
    title: titleOf(group.visitor, group.rows),
  }));
}

export const tours: readonly Tour[] = gather();
