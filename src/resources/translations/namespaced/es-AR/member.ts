/**
 * Holds no `member` tables for es-AR, only the empty entry.
 */
export default {
  'es-AR': {},
};
