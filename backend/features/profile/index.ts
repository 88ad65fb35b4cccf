import type { Feature } from '../../gateways/feature';
import { badges } from './badges';
import { profile } from './profile';

export const feature: Feature = {
  frontdoor: [profile, badges],
  showcase: () => ({ enduser__mex__fm_tag_profile: 'variant_a', member_highlighted_button: true }),
};
