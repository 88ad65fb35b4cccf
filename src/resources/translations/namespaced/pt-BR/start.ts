/**
 * Holds no `start` tables for pt-BR, only the empty entry.
 */
export default {
  'pt-BR': {},
};
