const mayHoldWorklets = /from 'react-native-(reanimated|gesture-handler|worklets)|'worklet'/;

/**
 * Animated styles learn from the worklets plugin which values they follow; without it they stand
 * still. Babel is slow, so only the files that can need it go through it.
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
