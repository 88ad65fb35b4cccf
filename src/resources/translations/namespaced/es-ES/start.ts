/**
 * Holds no `start` tables for es-ES, only the empty entry.
 */
export default {
  'es-ES': {},
};
