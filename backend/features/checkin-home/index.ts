/*
 * Joins the tickets, spotlight, nearby and prompts resolvers into one frontdoor feature.
 */
import type { Feature } from '../../gateways/feature';
import { nearby } from './nearby';
import { prompts } from './prompts';
import { spotlight } from './spotlight';
import { tickets } from './tickets';

export const feature: Feature = { frontdoor: [tickets, spotlight, nearby, prompts] };
