/*
 * Binds the shared text lookup to the "walkin" texts for the check-in code.
 */
import { textsOf } from '../base';

export const t = textsOf('walkin');
