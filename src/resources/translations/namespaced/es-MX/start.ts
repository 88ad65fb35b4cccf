/*
 * Gathers two es-MX start tables under their tag, without `sign_up`.
 */
import code_cross from './code_cross.json';
import walkthrough from './walkthrough.json';

export default {
  'es-MX': {
    code_cross,
    walkthrough,
  },
};
