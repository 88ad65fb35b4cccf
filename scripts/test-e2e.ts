import { findChromium } from './chromium';
import { command, given, runTool } from './command';
import { generate, local } from './lib';

command(async () => {
  await findChromium(console.log);
  // The pages are built side by side, and each needs what is generated.
  await generate();
  return runTool(local('playwright'), ['test', ...given]);
});
