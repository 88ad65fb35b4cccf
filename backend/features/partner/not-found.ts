/*
 * Holds the answer for an unknown partner, which queries return as data instead of throwing an
 * error.
 */
import type { PartnerError } from '../../gateways/frontdoor.generated';
import { textsOf } from '../base';

const t = textsOf('partner_page');

export const partnerNotFound = {
  __typename: 'PartnerError',
  type: 'PARTNER_NOT_FOUND',
  title: t('error.not_found.title'),
  subtitle: t('error.not_found.subtitle'),
  action: t('error.not_found.action'),
} satisfies PartnerError;
