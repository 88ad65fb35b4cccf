/*
 * Runs the React compiler over the source files that may contain components or hooks and drops its
 * output, as only an exception from it matters here.
 */
import { readFileSync } from 'node:fs';
import { sourceFiles } from './import-rules/imports';
import { explain } from './lib';

const isForTests = /\.test\.tsx?$|\/testing[^/]*(\/|$)/;
/**
 * Also matches use( itself and calls with type arguments, such as useState<.
 */
const callsHook = /\buse([A-Z]\w*)?[(<]/;

const ADVICE =
  "Move that code into a function outside the component, or begin the component with 'use no memo' and say why.";

/**
 * Finds components that the React compiler skips without a message, because nothing else memoises
 * them. Returns a message for each file.
 */
export async function findSkippedComponents(): Promise<string[]> {
  const { rspack } = await import('@rsbuild/core');
  return sourceFiles('src').flatMap((filename) => {
    const source = readFileSync(filename, 'utf8');
    // A .ts file counts only if it seems to call a hook; a .tsx file needs no such sign.
    if (isForTests.test(filename) || (!callsHook.test(source) && !filename.endsWith('x')))
      return [];
    try {
      // The threshold all_errors turns problems that the compiler would otherwise pass over into
      // exceptions.
      rspack.experiments.swc.transformSync(source, {
        filename,
        jsc: {
          target: 'esnext',
          parser: { syntax: 'typescript', tsx: filename.endsWith('x') },
          transform: { reactCompiler: { panicThreshold: 'all_errors' } },
        },
      });
      return [];
    } catch (error) {
      return [
        `${filename}: the React compiler skips a component.\n  ${explain(error)}\n  ${ADVICE}`,
      ];
    }
  });
}
