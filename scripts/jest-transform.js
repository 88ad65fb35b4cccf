const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const babelJest = require('babel-jest');

const tools = createHash('sha1')
  .update(readFileSync(join(__dirname, '..', 'babel.config.js')))
  .update(readFileSync(join(__dirname, '..', 'package-lock.json')))
  .digest('hex');

/**
 * babel-jest, with what it makes of packages kept for every checkout on the machine. Its own key
 * holds the checkout's path, and a new worktree would spend a minute on React Native alone.
 */
exports.createTransformer = (options) => {
  const babel = babelJest.createTransformer(options);
  return {
    ...babel,
    getCacheKey(source, path, context) {
      const start = path.search(/[\\/]node_modules[\\/]/);
      if (start < 0) return babel.getCacheKey(source, path, context);
      const facts = [
        tools,
        options.caller.platform,
        process.env.NODE_ENV,
        path.slice(start),
        source,
      ];
      return createHash('sha1').update(facts.join('\0')).digest('hex');
    },
    getCacheKeyAsync: undefined,
  };
};
