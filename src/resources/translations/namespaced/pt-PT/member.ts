/**
 * Holds no `member` tables for pt-PT, only the empty entry.
 */
export default {
  'pt-PT': {},
};
