import { importRules } from './checks';
import { command, given, runTool } from './command';
import { local } from './lib';

command(async () => {
  const code = await runTool(local('biome'), ['check', '--error-on-warnings', ...given]);
  const { failed, details } = await importRules();
  if (failed) console.error(details);
  return code || failed;
});
