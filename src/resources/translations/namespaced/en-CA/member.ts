/**
 * Holds no `member` tables for en-CA, only the empty entry.
 */
export default {
  'en-CA': {},
};
