/**
 * Holds no `start` tables for fr-CA, only the empty entry.
 */
export default {
  'fr-CA': {},
};
