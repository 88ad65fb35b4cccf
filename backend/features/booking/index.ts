import type { Feature } from '../../gateways/feature';
import { paywall } from './paywall';

export { remindersOf } from './reminders';

export const feature: Feature = { frontdoor: [paywall] };
