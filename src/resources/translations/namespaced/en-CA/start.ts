/**
 * Holds no `start` tables for en-CA, only the empty entry.
 */
export default {
  'en-CA': {},
};
