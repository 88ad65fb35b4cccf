import type { IntegrationCode } from '../state/context';

export const INTEGRATION_CODE_TYPE = {
  BARCODE: 'BARCODE',
  QRCODE: 'QRCODE',
  NUMERIC: 'NUMERIC',
} as const;

/** The keys of what a screen reader says of a code, and of the time that is left to use it. */
const SPOKEN: Partial<Record<string, { pending: string; expiry: string; confirmed: string }>> = {
  BARCODE: {
    pending: 'accessibility.checkin_pending.bar_code',
    expiry: 'accessibility.checkin_pending.bar_code_expire_label',
    confirmed: 'checkin_success.accessibility.bar_code',
  },
  QRCODE: {
    pending: 'checkin_pending.accessibility.qr_code',
    expiry: 'accessibility.checkin_pending.qr_code_expire_label',
    confirmed: 'checkin_success.accessibility.qr_code',
  },
  NUMERIC: {
    pending: 'accessibility.checkin_pending.code',
    expiry: 'accessibility.checkin_pending.code_expire_label',
    confirmed: 'checkin_success.accessibility.code',
  },
};

/** Nothing for a kind that the app cannot draw. */
export const spokenKeysOf = (code: IntegrationCode | undefined) => SPOKEN[code?.type ?? ''];

export interface CodeProps {
  integrationCode: IntegrationCode;
  /** The latest that the stream of rotating codes has told. */
  customCode?: string;
}

/** The code in writing. A number stands alone, and is always the record's. */
export function shownCodeOf({
  integrationCode: { code, type, isCustomCode },
  customCode,
}: CodeProps) {
  const rotates = isCustomCode && type !== INTEGRATION_CODE_TYPE.NUMERIC;
  return (rotates && customCode) || code || '';
}
