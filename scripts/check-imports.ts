import { checkImports } from './import-rules/rules';

const complaints = checkImports();
for (const complaint of complaints) console.error(`${complaint}\n`);
console.log(complaints.length ? `${complaints.length} to mend` : 'The imports are in order.');
process.exit(complaints.length ? 1 : 0);
