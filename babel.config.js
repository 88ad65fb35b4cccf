/** Jest runs no `import()` of its own; the framework's preset leaves it in for the bundler. */
const dynamicImportInTests = () => ({
  name: 'dynamic-import-in-tests',
  pre() {
    this.file.set('@babel/plugin-proposal-dynamic-import', '7');
  },
});

/**
 * Features use each other in both directions, so a feature's index must load a file only when one
 * of its names is read. The browser's bundler leaves such an index out by itself.
 */
const lazyFeatureIndexes = {
  test: (file = '') => /[\\/]src[\\/]features[\\/][^\\/]+[\\/]index\.ts$/.test(file),
  plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: () => true }]],
};

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    overrides: [lazyFeatureIndexes],
    env: { test: { plugins: [dynamicImportInTests] } },
  };
};
