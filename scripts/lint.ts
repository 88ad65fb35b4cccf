/*
 * Runs Biome and then two further checks, whatever Biome said, and returns a code other than 0 if
 * one of them failed.
 */
import { importRules, reactCompiler } from './checks';
import { command, given, runTool } from './command';
import { local } from './lib';

command(async () => {
  const code = await runTool(local('biome'), ['check', '--error-on-warnings', ...given]);
  const broken = [await importRules(), await reactCompiler()].filter(({ failed }) => failed);
  for (const { details } of broken) console.error(details);
  return code || broken.length;
});
