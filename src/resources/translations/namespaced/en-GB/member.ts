/**
 * Holds no `member` tables for en-GB, only the empty entry.
 */
export default {
  'en-GB': {},
};
