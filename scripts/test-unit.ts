/*
 * Writes the generated files first, then runs Jest with the arguments given to this script.
 */
import { command, given, runTool } from './command';
import { generate, local } from './lib';

command(async () => {
  await generate();
  return runTool(local('jest'), given);
});
