import { explain, start } from './lib';

/** What stands after `--` in `npm run <command> -- …`. */
export const given = process.argv.slice(3);

/** Runs a tool in this terminal, and answers its exit code. */
export function runTool(program: string, args: readonly string[]): Promise<number> {
  return new Promise((resolve, reject) => {
    start(program, args, { stdio: 'inherit' })
      .on('error', reject)
      .on('close', (code) => resolve(code ?? 1));
  });
}

/** Ends the process with the exit code that `work` answers. */
export function command(work: () => Promise<number>): void {
  work().then(process.exit, (error) => {
    console.error(explain(error));
    process.exit(1);
  });
}
