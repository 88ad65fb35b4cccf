/*
 * Prints the complaints to stderr and exits with 1 if there are any, else with 0.
 */
import { checkHouse } from './house/rules';

const complaints = checkHouse();
for (const complaint of complaints) console.error(`${complaint}\n`);
console.log(complaints.length ? `${complaints.length} to mend` : 'The house is in order.');
process.exit(complaints.length ? 1 : 0);
