import { rows } from './index';
import type { Row, Visitor } from './row';

/** Rows that are tested one after the other with one sign-in. */
interface Tour {
  title: string;
  visitor: Visitor;
  rows: readonly [Row, ...Row[]];
}

/** The most rows of a tour, so that the tours can be divided among the workers. */
const LONGEST = 6;

const goesAlone = ({ arrange, once, leave }: Row, visitor: Visitor) =>
  arrange || once || visitor === 'nobody' || (typeof leave === 'object' && 'never' in leave);

function gather(): Tour[] {
  const groups = new Map<string, { visitor: Visitor; rows: [Row, ...Row[]] }>();
  for (const row of rows) {
    for (const visitor of row.visitors) {
      let key = visitor + (goesAlone(row, visitor) ? row.title : JSON.stringify(row.flags));
      while (groups.get(key)?.rows.length === LONGEST) key += '+';
      const group = groups.get(key);
      if (group) group.rows.push(row);
      else groups.set(key, { visitor, rows: [row] });
    }
  }
  return [...groups.values()].map((group) => ({
    ...group,
    title: group.rows.map(({ title }) => title).join('; '),
  }));
}

export const tours: readonly Tour[] = gather();
