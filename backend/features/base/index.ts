/*
 * Gathers what other features share, so that they import helpers for actions, formats and texts
 * from one place. It also registers the resolvers for users, plans and partners, with the older
 * user under `bff`.
 */
import type { Feature } from '../../gateways/feature';
import { partners } from './partners';
import { planCatalogue } from './plans';
import { user } from './user';
import { olderUser } from './user.bff';

export { action, route, tracked } from './actions';
export {
  addressOf,
  dateText,
  dayText,
  distanceText,
  hourPatterns,
  hourText,
  isoTime,
  momentText,
} from './formats';
export { partnerTypeOf } from './partners';
export { label, type TextParams, type TranslationText, text, textsOf, translation } from './texts';

export const feature: Feature = { frontdoor: [user, planCatalogue, partners], bff: [olderUser] };
