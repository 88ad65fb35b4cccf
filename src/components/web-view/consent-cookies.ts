import { os } from '@/platform/os';
import { randomUuid } from '@/platform/random';
import { PERMISSION_TYPE_TRACKING_TRANSPARENCY, permissionService } from '@/session/permissions';
import { setCookie } from '@/session/tokens';
import { StorageKeysDictionary } from '@/shell/constants';
import { getCurrentLanguage } from '@/shell/i18n';
import { logger } from '@/shell/reporting';
import { get, set } from '@/shell/storage';

const { CONSENT_ID: consentIdKey } = StorageKeysDictionary;

/** An id that stays the same as long as the app is installed. */
function getConsentId(): string {
  const known = get(consentIdKey);
  if (known) return known;
  const id = randomUuid();
  set(consentIdKey, id);
  return id;
}

/** Only iOS asks the member whether apps may track them; elsewhere tracking is allowed. */
async function mayTrack(): Promise<boolean> {
  if (os !== 'ios' || !PERMISSION_TYPE_TRACKING_TRANSPARENCY) return true;
  const { authorized } = await permissionService
    .check(PERMISSION_TYPE_TRACKING_TRANSPARENCY, 'trackingTransparencyCookie')
    .catch(() => ({ authorized: false }));
  return authorized;
}

/** Writes a consent cookie. If that fails, the page only asks for the consent again. */
async function write(key: string, value: string) {
  try {
    await setCookie({ key, value, secure: false });
  } catch (error) {
    logger.error('Webview - consent cookie error', { key, error });
  }
}

const toValue = (record: object) => encodeURIComponent(JSON.stringify(record));

function privacyConsent(allowed: boolean) {
  return {
    destinations: {
      'Actions Amplitude': allowed,
      Amplitude: allowed,
      'Google Tag Manager': allowed,
      Smartlook: allowed,
    },
    categories: { marketing: allowed, analytics: allowed, functional: allowed, essential: true },
  };
}

export async function setCCMCookie() {
  const language = (getCurrentLanguage() ?? 'en-us').toLowerCase();
  void write('should_display_cookie_policy', toValue({ [language]: { policyVersion: '1.0.1' } }));
  await write('vt_consent_privacy', toValue(privacyConsent(await mayTrack())));
}

const groups = {
  allowed: 'C0001:1,C0004:1,C0002:1,C0003:1',
  refused: 'C0001:1,C0004:0,C0002:0,C0003:0',
};

/**
 * Copies the consent that the member gave on the phone into the web site's cookies. Never fails.
 */
export async function setTrackingCookie() {
  const consentId = getConsentId();
  await setCCMCookie();
  await write('OptanonAlertBoxClosed', new Date().toISOString());
  const consent = new URLSearchParams({ consentId });
  if (os === 'ios') consent.set('groups', (await mayTrack()) ? groups.allowed : groups.refused);
  await write('OptanonConsent', consent.toString());
}
