/*
 * Binds translation keys to the `booking` texts and wraps them with `text`.
 */
import { text, textsOf } from '../base';

export const t = textsOf('booking');

export const say = (...[key, params]: Parameters<typeof t>) => text(t(key, params));
