import { existsSync, readFileSync, rmSync } from 'node:fs';
import { cpus } from 'node:os';
import { join } from 'node:path';
import type { JSONReport } from '@playwright/test/reporter';
import { checkImports } from './import-rules/rules';
import { BUILD, execute, local } from './lib';
import { findSkippedComponents } from './react-compiler';

export interface Result {
  passed: number;
  failed: number;
  /** A note beside the numbers. */
  remark?: string;
  /** The output that helps to fix the failure. */
  details: string;
}

const single = (ok: boolean, details: string): Result => ({
  passed: ok ? 1 : 0,
  failed: ok ? 0 : 1,
  details: ok ? '' : details,
});

async function command(program: string, args: readonly string[]): Promise<Result> {
  const { code, output } = await execute(program, args);
  return single(code === 0, output);
}

export const lint = () => command(local('biome'), ['check', '--error-on-warnings', '.']);

/** Runs the native compiler. The older one is only installed for tools that use it as a library. */
export const types = () =>
  command(join('node_modules', 'typescript-native', 'bin', 'tsc'), [
    '--noEmit',
    '--pretty',
    'false',
  ]);

export async function importRules(): Promise<Result> {
  const complaints = checkImports();
  return single(complaints.length === 0, complaints.join('\n'));
}

export async function reactCompiler(): Promise<Result> {
  const complaints = await findSkippedComponents();
  return single(complaints.length === 0, complaints.join('\n'));
}

interface JestReport {
  numPassedTests: number;
  numFailedTests: number;
  numRuntimeErrorTestSuites: number;
  testResults: { status: string; name: string; message: string }[];
}

export async function unitTests(): Promise<Result> {
  const file = join(BUILD, 'unit-tests.json');
  rmSync(file, { force: true });
  const workers = Math.max(2, Math.floor(cpus().length * 0.75));
  const { output } = await execute(local('jest'), [
    '--json',
    `--outputFile=${file}`,
    `--maxWorkers=${workers}`,
  ]);
  if (!existsSync(file)) return single(false, output);
  const report: JestReport = JSON.parse(readFileSync(file, 'utf8'));
  const broken = report.testResults.filter(({ status }) => status === 'failed');
  return {
    passed: report.numPassedTests,
    failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
    details: broken.map(({ name, message }) => `${name}\n${message}`).join('\n'),
  };
}

/** The most journeys that may pass only at the second try. More of them fail the run. */
const MOST_UNSTEADY = 3;

/**
 * Runs all journeys. A failed one is tried once more, because a busy machine may cause a failure.
 * It is still counted as unsteady, and its first failure is printed.
 */
export async function journeys(): Promise<Result> {
  const file = join(BUILD, 'journeys.json');
  rmSync(file, { force: true });
  const { code, output } = await execute(
    local('playwright'),
    // Recording each first try takes a tenth of the time.
    ['test', '--forbid-only', '--retries=1', '--trace=on-first-retry', '--reporter=dot,json'],
    { env: { ...process.env, PLAYWRIGHT_JSON_OUTPUT_FILE: file } },
  );
  if (!existsSync(file)) return single(false, output);
  const { stats, errors }: JSONReport = JSON.parse(readFileSync(file, 'utf8'));
  const { expected, flaky: unsteady, unexpected } = stats;
  const isAccident = unsteady <= MOST_UNSTEADY;
  const failed = unexpected + errors.length + (isAccident ? 0 : unsteady);
  return {
    passed: expected + (isAccident ? unsteady : 0),
    failed: Math.max(failed, code === 0 ? 0 : 1),
    remark: unsteady ? `${unsteady} UNSTEADY, passed only at the second try` : undefined,
    details: code === 0 && !unsteady ? '' : output,
  };
}
