const { getDefaultConfig } = require('expo/metro-config');

/** Metro bundles for phones; the browser app is built by Rsbuild. */
const config = getDefaultConfig(__dirname);

config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
