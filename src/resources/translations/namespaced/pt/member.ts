/**
 * Holds no `member` tables for pt, only the empty entry.
 */
export default {
  pt: {},
};
