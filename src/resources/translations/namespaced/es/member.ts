/**
 * Holds no `member` tables for es, only the empty entry.
 */
export default {
  es: {},
};
