const mayHoldWorklets = /from 'react-native-(reanimated|gesture-handler|worklets)|'worklet'/;

/**
 * Compiles files with the worklets plugin, without which animated styles don't follow their values.
 * Babel is slow, so only files that may need it are compiled.
 */
module.exports = function workletsLoader(source) {
  if (!mayHoldWorklets.test(source)) return source;
  const filename = this.resourcePath;
  return require('@babel/core').transformSync(source, {
    filename,
    babelrc: false,
    configFile: false,
    retainLines: true,
    parserOpts: { plugins: filename.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  }).code;
};
