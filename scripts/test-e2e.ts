import { findChromium } from './chromium';
import { command, given, runTool } from './command';
import { generate, local } from './lib';

command(async () => {
  await findChromium(console.log);
  // Before the builds, which run at the same time and all need the generated files.
  await generate();
  return runTool(local('playwright'), ['test', ...given]);
});
