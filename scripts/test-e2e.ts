import { parseArgs } from 'node:util';
import { findChromium } from './chromium';
import { command, given, runTool } from './command';
import { generate, local } from './lib';

const { values } = parseArgs({
  args: given,
  options: { grep: { type: 'string', short: 'g' } },
  strict: false,
});

command(async () => {
  // Playwright doesn't tell the tests which pattern was given, and `e2e/screens/tours.ts` needs it.
  if (typeof values.grep === 'string') process.env.CHOSEN_JOURNEYS = values.grep;
  await findChromium(console.log);
  // Before the builds, which run at the same time and all need the generated files.
  await generate();
  return runTool(local('playwright'), ['test', ...given]);
});
