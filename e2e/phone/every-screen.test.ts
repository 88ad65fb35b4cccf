import { rows } from '../screens';
import { openRow } from './support/rows';

// Each screen is mounted for one kind of member. The journeys in the browser go through all of
// them.
for (const row of rows) test(`${row.title} mounts`, () => openRow(row));
