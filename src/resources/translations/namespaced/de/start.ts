/*
 * Gathers the German tables of the three start namespaces under `de`.
 */
import code_cross from './code_cross.json';
import sign_up from './sign_up.json';
import walkthrough from './walkthrough.json';

export default {
  de: {
    code_cross,
    sign_up,
    walkthrough,
  },
};
