/**
 * Holds no `start` tables for es, only the empty entry.
 */
export default {
  es: {},
};
