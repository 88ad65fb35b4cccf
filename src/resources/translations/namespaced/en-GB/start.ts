/**
 * Holds no `start` tables for en-GB, only the empty entry.
 */
export default {
  'en-GB': {},
};
