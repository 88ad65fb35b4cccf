import type { Feature } from '../../gateways/feature';
import { activation, activationPage } from './activation';

export const feature: Feature = { frontdoor: [activation], routes: activationPage };
