/**
 * Holds no `member` tables for es-MX, only the empty entry.
 */
export default {
  'es-MX': {},
};
