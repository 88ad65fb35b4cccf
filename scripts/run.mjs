// The first step of every command. It uses only Node's own modules, installs the packages if
// needed, and then loads the command's TypeScript.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const command = process.argv[2];

function fail(message) {
  console.error(`\n${message}`);
  process.exit(1);
}

/** The oldest supported minor version of each major version of Node. */
const oldest = { 20: 19, 22: 13, 24: 3 };

function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major > 24 || minor >= oldest[major]) return;
  fail(`Node 24 is needed, or 22 from 22.13 or 20 from 20.19 on; this is ${process.version}.`);
}

function readPackages(lock) {
  return existsSync(lock) ? JSON.parse(readFileSync(lock, 'utf8')).packages : {};
}

/** Compares the lock file with npm's record of the installed packages. */
function isInstalled() {
  const there = readPackages(join(root, 'node_modules', '.package-lock.json'));
  return Object.entries(readPackages(join(root, 'package-lock.json'))).every(
    ([path, { version, optional }]) =>
      path === '' || (there[path] ? there[path].version === version : optional),
  );
}

function installPackages() {
  if (isInstalled()) return;
  console.log('Installing packages (a minute or two, only when they changed) ...');
  const { error, signal, status } = spawnSync('npm', ['ci', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
  });
  if (signal) process.exit(1);
  if (error) fail(`npm could not be started: ${error.message}`);
  if (status !== 0) {
    fail('The packages could not be installed. Is the npm registry reachable from here?');
  }
}

/**
 * Ends this process when it is asked to; the programs that it has started end with it (see `start`
 * in lib.ts).
 */
function endWhenAsked() {
  // A server that is stopped has not failed, but npm would report another code as an error.
  const code = ['start', 'dev'].includes(command) ? 0 : 1;
  for (const signal of ['SIGHUP', 'SIGINT', 'SIGTERM']) {
    process.once(signal, () => process.exit(code));
  }
  // If npm is killed, this process gets no signal, so it checks whether its parent still exists.
  const parent = process.ppid;
  const look = () => process.ppid === parent || process.exit(code);
  if (process.env.npm_lifecycle_event) setInterval(look, 1000).unref();
}

checkNode();
process.chdir(root);
installPackages();
endWhenAsked();
const { register } = await import('tsx/cjs/api');
register();
createRequire(import.meta.url)(`./${command}.ts`);
