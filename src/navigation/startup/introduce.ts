/*
 * Introduces the device first and then, if somebody is signed in, the member. Every awaited step
 * for the member has its own named attempt, and the member part as a whole sits in another one,
 * which also covers reading the session. AuthLoading limits how long it waits for introduce, but
 * the steps still under way are not cancelled.
 */
import { analytics } from '@/platform/analytics';
import { device } from '@/platform/device';
import { profileSync } from '@/platform/profile-sync';
import { brazeDataSender, keycloak } from '@/session/identity';
import { type Session, tokenStore } from '@/session/tokens';
import { ENVS } from '@/shell/config';
import { attempt, service, setSentryUser } from '@/shell/reporting';
import { trackLogin } from '@/shell/surveys';

export interface Member {
  id: string | undefined;
  isMirel: boolean;
  country: string;
}

async function introduceDevice() {
  const { buildNumber, systemVersion } = device.facts;
  const instanceId = await service.getInstanceId();
  // Promise.all accepts plain values, so a missing instance id simply counts as done and only the
  // analytics properties are sent.
  await Promise.all([
    analytics.setUserProperties({ build_number: buildNumber, device_os_version: systemVersion }),
    instanceId && analytics.crashLog.setAttributes({ instanceId }),
  ]);
}

async function enableProfileSync({ access_info }: Session) {
  // An expired access token is not handed over; the sync is then left as it was.
  if (tokenStore.isCurrentTokenExpired()) return;
  await profileSync.enableExternalSourcesSync({
    environment: ENVS.PROFILE ?? '',
    headers: { 'User-Agent': await device.getUserAgent() },
    token: access_info.access_token,
  });
}

async function introduceMember({ id, isMirel, country }: Member) {
  // Taken before the first await, so the profile sync gets the token from the moment the
  // introduction began.
  const session = tokenStore.get();
  await attempt('error-report user', () => setSentryUser(id ?? '', isMirel ? 'mirel' : 'core'));
  await attempt('profile sync', () => enableProfileSync(session));
  void keycloak.validateUser();
  await attempt('crash log', () =>
    analytics.crashLog.setAttributes({ isMirel: String(isMirel), userCountry: country }),
  );
  await attempt('device for messages', brazeDataSender);
  if (id) await attempt('customer-data user', () => trackLogin(String(id)));
}

/** Tells analytics and the other services which device this is, and who is signed in. */
export async function introduce(member: Member | undefined) {
  await attempt('device', introduceDevice);
  if (member) await attempt('member', () => introduceMember(member));
}
