import type { Feature } from '../../gateways/feature';
import { filters } from './filters';

export const feature: Feature = { frontdoor: [filters] };
