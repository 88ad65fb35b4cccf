/**
 * Holds no `start` tables for pt, only the empty entry.
 */
export default {
  pt: {},
};
