/**
 * Holds no `start` tables for en-IE, only the empty entry.
 */
export default {
  'en-IE': {},
};
