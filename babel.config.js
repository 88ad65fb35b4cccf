/** Jest runs no `import()` of its own; the framework's preset leaves it in for the bundler. */
const dynamicImportInTests = () => ({
  name: 'dynamic-import-in-tests',
  pre() {
    this.file.set('@babel/plugin-proposal-dynamic-import', '7');
  },
});

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: process.env.DIRECT_IMPORTS ? ['./scripts/babel/direct-imports'] : [],
    env: { test: { plugins: [dynamicImportInTests] } },
  };
};
