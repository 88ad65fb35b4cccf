import { mkdirSync, rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { checkGallery } from '../e2e/gallery/check';
import { runJourneys } from '../e2e/run';
import { checkSeams } from '../e2e/seams/check';
import { importRules, lint, type Result, types, unitTests } from './checks';
import { findChromium } from './chromium';
import { BUILD, buildWebApp, bundle, explain, generateTypes } from './lib';
import { nativeProjects } from './native-projects';

const total = { passed: 0, failed: 0 };
const broken: string[] = [];
/** Part of the names of the journeys to run, and of nothing else. */
const only = process.argv[3];

async function check(name: string, run: () => Promise<Result>): Promise<boolean> {
  const start = Date.now();
  const result = await run().catch((error) => ({ passed: 0, failed: 1, details: explain(error) }));
  total.passed += result.passed;
  total.failed += result.failed;
  const seconds = ((Date.now() - start) / 1000).toFixed(0);
  const counts = `${result.passed} passed${result.failed ? `, ${result.failed} FAILED` : ''}`;
  console.log(`${result.failed ? '✗' : '✓'} ${name}: ${counts} (${seconds} s)`);
  if (result.details) console.log(`${result.details.trimEnd()}\n`);
  if (result.failed) broken.push(name);
  return result.failed === 0;
}

const builds = (name: string, build: () => Promise<unknown>) =>
  check(name, async () => {
    await build();
    return { passed: 1, failed: 0, details: '' };
  });

/** The other pages are built after the app, with what its bundle has made ready. */
async function inBrowser(chromium: string) {
  const isBuilt = await builds('Bundle for browsers', () => buildWebApp(console.log));
  if (!isBuilt) return;
  const journeys = check('Journeys through the app', () => runJourneys({ chromium, only }));
  if (only) return journeys;
  await Promise.all([
    journeys,
    check('Components in a browser', checkGallery).then(() =>
      check('Device facilities in a browser', checkSeams),
    ),
  ]);
}

async function elsewhere() {
  await Promise.all([
    check('Formatting and lint', lint),
    check('Import rules', importRules),
    check('Types', types),
    check('Unit tests', unitTests),
  ]);
  await Promise.all([
    builds('Bundle for Android', () => bundle('android', join(BUILD, 'android'))),
    builds('Bundle for iOS', () => bundle('ios', join(BUILD, 'ios'))),
    check('Native projects', nativeProjects),
  ]);
}

async function test() {
  mkdirSync(BUILD, { recursive: true });
  rmSync(join(BUILD, 'unit-tests.json'), { force: true });
  const chromium = await findChromium(console.log);
  await generateTypes();
  if (only) return inBrowser(chromium);
  // Journeys wait more than they work. Yet they give up in the end, so a small machine takes turns.
  const others = elsewhere();
  if (availableParallelism() < 8) await others;
  await Promise.all([others, inBrowser(chromium)]);
}

test()
  .catch((error) => {
    total.failed += 1;
    console.error(explain(error));
  })
  .finally(() => {
    if (broken.length) console.log(`\nWhat went wrong stands above, under: ${broken.join(', ')}`);
    console.log(`\n${total.passed} passed, ${total.failed} failed`);
    process.exit(total.failed || !total.passed ? 1 : 0);
  });
