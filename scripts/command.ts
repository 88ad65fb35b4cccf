import { explain, start } from './lib';

/** The arguments after `--` in `npm run <command> -- …`. */
export const given = process.argv.slice(3);

/** Runs a program in this terminal. Resolves to its exit code. */
export function runTool(program: string, args: readonly string[]): Promise<number> {
  return new Promise((resolve, reject) => {
    start(program, args, { stdio: 'inherit' })
      .on('error', reject)
      .on('close', (code) => resolve(code ?? 1));
  });
}

/** Runs `work`, and ends the process with the exit code that it resolves to. */
export function command(work: () => Promise<number>): void {
  work().then(process.exit, (error) => {
    console.error(explain(error));
    process.exit(1);
  });
}
