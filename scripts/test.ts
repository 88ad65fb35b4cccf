/*
 * Runs the project's checks in stages and ends with one total. The output folder, Chromium and the
 * generated files are prepared first; then come the checks and builds, and last the browser
 * journeys. Each result passes through `check`, which prints it and adds it to the shared `total`
 * and `broken`, from which the summary and the exit code are made.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import {
  importRules,
  journeys,
  lint,
  type Result,
  reactCompiler,
  types,
  unitTests,
} from './checks';
import { findChromium } from './chromium';
import { BUILD, bundle, explain, generate } from './lib';
import { nativeProjects } from './native-projects';

const total = { passed: 0, failed: 0 };
const broken: string[] = [];

async function check(name: string, run: () => Promise<Result>): Promise<boolean> {
  const start = Date.now();
  // A check that throws counts as one failure, so the others beside it go on and the summary still
  // includes it.
  const result = await run().catch(
    (error): Result => ({ passed: 0, failed: 1, details: explain(error) }),
  );
  total.passed += result.passed;
  total.failed += result.failed;
  const seconds = ((Date.now() - start) / 1000).toFixed(0);
  // Zero failures and a missing remark drop out: 12 and 0 give `12 passed`, 12 and 2 give `12
  // passed, 2 FAILED`.
  const counts = [
    `${result.passed} passed`,
    result.failed && `${result.failed} FAILED`,
    result.remark,
  ]
    .filter(Boolean)
    .join(', ');
  console.log(`${result.failed ? '✗' : '✓'} ${name}: ${counts} (${seconds} s)`);
  if (result.details) console.log(`${result.details.trimEnd()}\n`);
  if (result.failed) broken.push(name);
  return result.failed === 0;
}

/**
 * A build has no counts of its own, so finishing without an error is one pass.
 */
const builds = (name: string, build: () => Promise<unknown>) =>
  check(name, async () => {
    await build();
    return { passed: 1, failed: 0, details: '' };
  });

async function elsewhere() {
  await Promise.all([
    check('Formatting and lint', lint),
    check('Import rules', importRules),
    check('React compiler', reactCompiler),
    check('Types', types),
    check('Unit tests and phone journeys', unitTests),
  ]);
  await Promise.all([
    builds('Bundle for Android', () => bundle('android', join(BUILD, 'android'))),
    builds('Bundle for iOS', () => bundle('ios', join(BUILD, 'ios'))),
    check('Native projects', nativeProjects),
  ]);
}

async function test() {
  mkdirSync(BUILD, { recursive: true });
  await findChromium(console.log);
  await generate();
  await elsewhere();
  // Run alone, because their steps have time limits.
  await check('Journeys in a browser', journeys);
}

test()
  .catch((error) => {
    // Errors from the preparation don't go through `check`, so they are counted here; otherwise
    // the exit code could miss them.
    total.failed += 1;
    console.error(explain(error));
  })
  .finally(() => {
    if (broken.length) console.log(`\nWhat went wrong stands above, under: ${broken.join(', ')}`);
    console.log(`\n${total.passed} passed, ${total.failed} failed`);
    // A run in which nothing passed also ends with 1, even without a failure.
    process.exit(total.failed || !total.passed ? 1 : 0);
  });
