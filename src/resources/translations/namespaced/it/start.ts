/**
 * Holds no `start` tables for it, only the empty entry.
 */
export default {
  it: {},
};
