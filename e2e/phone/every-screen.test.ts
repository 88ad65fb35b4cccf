import { rows } from '../screens';
import { openRow } from './support/rows';

// The browser shows each to all of its visitors; here one is enough to run the phone's bodies.
for (const row of rows) test(`${row.title} mounts`, () => openRow(row));
