import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { checkGallery } from '../e2e/gallery/check';
import { runJourneys } from '../e2e/run';
import { checkSeams } from '../e2e/seams/check';
import { bundles, house, lint, type Result, types, unitTests } from './checks';
import { findChromium } from './chromium';
import { BUILD, buildWebApp, explain, generateTypes } from './lib';
import { nativeProjects } from './native-projects';

const total = { passed: 0, failed: 0 };

async function check(name: string, run: () => Promise<Result>): Promise<void> {
  const start = Date.now();
  const result = await run().catch((error) => ({ passed: 0, failed: 1, details: explain(error) }));
  total.passed += result.passed;
  total.failed += result.failed;
  const seconds = ((Date.now() - start) / 1000).toFixed(0);
  const counts = `${result.passed} passed${result.failed ? `, ${result.failed} FAILED` : ''}`;
  console.log(`${result.failed ? '✗' : '✓'} ${name}: ${counts} (${seconds} s)`);
  if (result.details) console.log(`${result.details.trimEnd()}\n`);
}

async function test() {
  mkdirSync(BUILD, { recursive: true });
  rmSync(join(BUILD, 'unit-tests.json'), { force: true });
  const chromium = await findChromium(console.log);
  console.log('Generating types ...');
  await generateTypes();
  await Promise.all([
    check('Formatting and lint', lint),
    check('House rules', house),
    check('Types', types),
    check('Unit tests', unitTests),
  ]);
  await check('Bundle for Android', () => bundles('android'));
  await check('Bundle for iOS', () => bundles('ios'));
  await check('Native projects', nativeProjects);
  await check('Components in a browser', checkGallery);
  await check('Device facilities in a browser', checkSeams);
  await check('Browser app and its journeys', async () => {
    await buildWebApp(console.log);
    return runJourneys({ chromium, only: process.argv[3] });
  });
}

test()
  .catch((error) => {
    total.failed += 1;
    console.error(explain(error));
  })
  .finally(() => {
    console.log(`\n${total.passed} passed, ${total.failed} failed`);
    process.exit(total.failed || !total.passed ? 1 : 0);
  });
