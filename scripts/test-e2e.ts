import { findChromium } from './chromium';
import { command, given, runTool } from './command';
import { local } from './lib';

command(async () => {
  await findChromium(console.log);
  return runTool(local('playwright'), ['test', ...given]);
});
