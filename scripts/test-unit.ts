import { command, given, runTool } from './command';
import { generateTypes, local } from './lib';

command(async () => {
  await generateTypes();
  return runTool(local('jest'), given);
});
