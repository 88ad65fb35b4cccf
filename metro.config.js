const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/**
 * Direct imports write into a module what index files say. Kept modules know nothing of that, so
 * after a change there all of them are made anew.
 */
function hashIndexes() {
  const hash = createHash('sha1');
  const indexes = readdirSync(path.join(__dirname, 'src'), { recursive: true })
    .filter((file) => /^index(\.web)?\.tsx?$/.test(path.basename(file)))
    .map((file) => path.join('src', file));
  for (const file of [...indexes.sort(), 'scripts/babel/direct-imports.js', 'package-lock.json']) {
    hash.update(file).update(readFileSync(path.join(__dirname, file)));
  }
  return hash.digest('hex');
}

config.cacheVersion = hashIndexes();

config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Pages that only checks look at are bundled like the app, from an entry of their own.
const otherEntry = process.env.APP_ENTRY;
if (otherEntry) {
  const ownEntry = path.join(__dirname, 'index');
  config.resolver.resolveRequest = (context, name, platform) => {
    const isEntry =
      name === './index' || name === './index.ts' || path.resolve(__dirname, name) === ownEntry;
    const target =
      isEntry &&
      !context.originModulePath.includes('node_modules') &&
      path.dirname(context.originModulePath) === __dirname
        ? path.join(__dirname, otherEntry)
        : name;
    return context.resolveRequest(context, target, platform);
  };
}

module.exports = config;
