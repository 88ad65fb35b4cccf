import { type ChildProcess, type SpawnOptions, spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { writeTextModules } from './text-modules';
import { compressBelow } from './web/compress';

export const BUILD = 'build';
export const WEB_ROOT = join(BUILD, 'web');

/** Settings of Expo's command line for all builds. */
const QUIET = {
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  NODE_ENV: 'production',
} as const;

interface Finished {
  code: number;
  output: string;
}

const running = new Set<ChildProcess>();

/** Starts a program that ends when this one does, even if this one is killed. */
export function start(
  command: string,
  args: readonly string[],
  options: SpawnOptions,
): ChildProcess {
  const child = spawn(command, args, options);
  running.add(child);
  child.on('exit', () => running.delete(child));
  return child;
}

process.on('exit', () => {
  for (const child of running) child.kill();
});

/** Runs a command and collects its output. */
export function execute(
  command: string,
  args: readonly string[],
  options: SpawnOptions = {},
): Promise<Finished> {
  return new Promise((resolve) => {
    const child = start(command, args, {
      stdio: ['ignore', 'pipe', 'pipe'],
      ...options,
      env: { ...process.env, FORCE_COLOR: '0', ...options.env },
    });
    let output = '';
    const gather = (chunk: Buffer) => {
      output += chunk;
    };
    child.stdout?.on('data', gather);
    child.stderr?.on('data', gather);
    child.on('error', (error) => resolve({ code: 1, output: `${output}\n${error.message}` }));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}

export const local = (name: string) => join('node_modules', '.bin', name);

async function* filesBelow(path: string): AsyncGenerator<string> {
  if (!existsSync(path)) return;
  if (!statSync(path).isDirectory()) {
    yield path;
    return;
  }
  const entries = await readdir(path, { withFileTypes: true });
  for (const entry of entries.sort((a, b) => a.name.localeCompare(b.name))) {
    if (entry.name === 'node_modules') continue;
    yield* filesBelow(join(path, entry.name));
  }
}

async function fingerprint(paths: readonly string[]): Promise<string> {
  const hash = createHash('sha256');
  for (const path of paths) {
    for await (const file of filesBelow(path)) {
      if (/\.test\.tsx?$|\.generated\.ts$/.test(file)) continue;
      hash.update(file).update(readFileSync(file));
    }
  }
  return hash.digest('hex');
}

/** Runs `work`, unless it has succeeded before with the same content of `paths`. */
export async function whenChanged(
  name: string,
  paths: readonly string[],
  work: () => Promise<void>,
): Promise<boolean> {
  const stamp = join(BUILD, 'stamps', name);
  const now = await fingerprint(paths);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === now) return false;
  await work();
  mkdirSync(dirname(stamp), { recursive: true });
  writeFileSync(stamp, now);
  return true;
}

async function must(what: string, finished: Promise<Finished>): Promise<void> {
  const { code, output } = await finished;
  if (code !== 0) throw new Error(`${what} failed:\n${output.trim()}`);
}

/**
 * Writes the types of the GraphQL documents, from the back end's schema, and the modules for the
 * text files.
 */
export function generate(): Promise<void> {
  writeTextModules();
  return must(
    'Generating the types of the GraphQL documents',
    execute(local('graphql-codegen'), ['--config', 'codegen.ts']),
  );
}

export type Target = 'android' | 'ios' | 'web';

/**
 * Builds the app. For browsers, `entry` replaces the app's entry, which tests use for other pages.
 */
export function bundle(target: Target, outDir: string, entry = 'index.ts'): Promise<void> {
  const env = { ...process.env, ...QUIET, APP_ENTRY: entry, OUT: outDir };
  return must(
    `Bundling for ${target}`,
    target === 'web'
      ? execute(local('rsbuild'), ['build'], { env })
      : execute(local('expo'), ['export', '--platform', target, '--output-dir', outDir], { env }),
  );
}

/**
 * Marks the scripts that browsers should compile as a whole while loading them. By default they
 * compile each function when it is first called, which is slower, because most of a script runs
 * early.
 */
async function compileWhileLoading(webRoot: string): Promise<void> {
  for await (const file of filesBelow(join(webRoot, 'static', 'js'))) {
    // Not for very large files such as the map's library, of which only a small part runs.
    const isHuge = file.includes('async') && statSync(file).size > 1_000_000;
    if (!file.endsWith('.js') || isHuge) continue;
    writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
  }
}

const APP_SOURCES = [
  'src',
  'index.ts',
  'public',
  'backend/features',
  'backend/addresses.ts',
  'index.html',
  'rsbuild.config.mts',
  'scripts',
  'codegen.ts',
  'package-lock.json',
];

export async function buildWebApp(announce: (text: string) => void): Promise<void> {
  await whenChanged('web', APP_SOURCES, async () => {
    announce('Building the browser app (it changed since the last build) ...');
    await generate();
    await bundle('web', WEB_ROOT);
    await compileWhileLoading(WEB_ROOT);
    await compressBelow(WEB_ROOT, join(BUILD, 'brotli'));
  });
}

export function explain(error: unknown): string {
  return error instanceof Error ? error.message : String(error);
}
