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
