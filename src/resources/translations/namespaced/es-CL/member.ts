/**
 * Holds no `member` tables for es-CL, only the empty entry.
 */
export default {
  'es-CL': {},
};
