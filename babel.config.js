/** Jest runs no `import()` of its own; the framework's preset leaves it in for the bundler. */
const dynamicImportInTests = () => ({
  name: 'dynamic-import-in-tests',
  pre() {
    this.file.set('@babel/plugin-proposal-dynamic-import', '7');
  },
});

/**
 * A feature's index names files of many screens. On phones it loads a file only when one of its
 * names is read, as the browser's bundler does by itself.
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
