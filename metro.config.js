const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Set where a build for browsers is made (scripts/lib.ts).
if (process.env.DIRECT_IMPORTS) {
  config.cacheVersion = require('./scripts/babel/index-files').fingerprint();
}

/** Pages that only checks look at are bundled like the app, from an entry of their own. */
const otherEntry = process.env.APP_ENTRY;

function isEntry({ originModulePath }, name) {
  const ownEntry = path.join(__dirname, 'index');
  const isNamed = ['./index', './index.ts'].includes(name);
  return (
    (isNamed || path.resolve(__dirname, name) === ownEntry) &&
    path.dirname(originModulePath) === __dirname
  );
}

/**
 * `Animated.FlatList` and `Animated.SectionList` do not exist in the browser: nothing here uses them,
 * and every page would load all that lists need.
 */
const animatedLists = /[\\/]Animated(Flat|Section)List$/;

config.resolver.resolveRequest = (context, name, platform) => {
  if (otherEntry && isEntry(context, name)) {
    return context.resolveRequest(context, path.join(__dirname, otherEntry), platform);
  }
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  if (animatedLists.test(name)) return { type: 'empty' };
  // What a module passes on is taken for a `require`, which leads to a second copy of the library.
  const isESMImport = context.isESMImport || context.originModulePath.endsWith('.mjs');
  return context.resolveRequest({ ...context, isESMImport }, name, platform);
};

module.exports = config;
