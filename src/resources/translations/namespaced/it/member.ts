/**
 * Holds no `member` tables for it, only the empty entry.
 */
export default {
  it: {},
};
