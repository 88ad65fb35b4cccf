/**
 * Holds no `member` tables for en-US, only the empty entry.
 */
export default {
  'en-US': {},
};
