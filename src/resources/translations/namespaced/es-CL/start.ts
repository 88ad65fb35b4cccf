/*
 * Gathers two es-CL start tables under their tag, without `sign_up`.
 */
import code_cross from './code_cross.json';
import walkthrough from './walkthrough.json';

export default {
  'es-CL': {
    code_cross,
    walkthrough,
  },
};
