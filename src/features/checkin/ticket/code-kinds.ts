import type { IntegrationCode } from '../state/context';

export const INTEGRATION_CODE_TYPE = {
  BARCODE: 'BARCODE',
  QRCODE: 'QRCODE',
  NUMERIC: 'NUMERIC',
} as const;

/** Keys of the texts by which screen readers describe a code and its remaining time. */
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

/** Undefined for a kind of code that the app can't draw. */
export const spokenKeysOf = (code: IntegrationCode | undefined) => SPOKEN[code?.type ?? ''];

export interface CodeProps {
  integrationCode: IntegrationCode;
  /** The last code that the stream of changing codes has sent. */
  customCode?: string;
}

/** The code as text. A numeric code never changes, so the stream's code is ignored. */
export function shownCodeOf({
  integrationCode: { code, type, isCustomCode },
  customCode,
}: CodeProps) {
  const rotates = isCustomCode && type !== INTEGRATION_CODE_TYPE.NUMERIC;
  return (rotates && customCode) || code || '';
}
