const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const babelJest = require('babel-jest');

const tools = createHash('sha1')
  .update(readFileSync(join(__dirname, '..', 'babel.config.js')))
  .update(readFileSync(join(__dirname, '..', 'package-lock.json')))
  .digest('hex');

/**
 * babel-jest with a cache of packages that all checkouts on this machine share. Its own cache
 * depends on the checkout's path, so a new worktree would need a minute to compile React Native.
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
