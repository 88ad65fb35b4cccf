/*
 * Reports the device and the signed-in member to outside services. Each awaited step goes through
 * attempt, so a step that fails or hangs does not keep the next one from running. The steps follow
 * one another and their waits add up: with an id there are five for a member, so at 2000 ms each
 * they can take ten seconds.
 */
import { analytics } from '@/platform/analytics';
import { device } from '@/platform/device';
import { errorReports } from '@/platform/error-reports';
import { profileSync } from '@/platform/profile-sync';
import { brazeDataSender, keycloak } from '@/session/identity';
import { type Session, tokenStore } from '@/session/tokens';
import { ENVS } from '@/shell/config';
import { service, setSentryUser } from '@/shell/reporting';
import { trackLogin } from '@/shell/surveys';

export interface Member {
  id: string | undefined;
  isMirel: boolean;
  country: string;
}

const PATIENCE = 2000;

/** No outside service may keep the app from opening, neither by failing nor by never answering. */
async function attempt(work: () => unknown) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise((resolve) => {
    timer = setTimeout(resolve, PATIENCE);
  });
  // The work is called inside the try, so an error thrown at once is caught just like a rejection.
  // If the timer wins, the work goes on, but a later failure is no longer reported.
  try {
    await Promise.race([work(), patience]);
  } catch (error) {
    errorReports.captureException(error);
  } finally {
    // Without this, the timer would stay pending after work that finished early.
    clearTimeout(timer);
  }
}

/** Tells analytics and crash reports which build and device they hear from. */
export async function introduceDevice() {
  const { buildNumber, systemVersion } = device.facts;
  // Fetching the id and both reports share a single limit. Without an instance id only the
  // analytics properties are sent.
  await attempt(async () => {
    const instanceId = await service.getInstanceId();
    await Promise.all([
      analytics.setUserProperties({ build_number: buildNumber, device_os_version: systemVersion }),
      instanceId && analytics.crashLog.setAttributes({ instanceId }),
    ]);
  });
}

async function enableProfileSync({ access_info }: Session) {
  if (tokenStore.isCurrentTokenExpired()) return;
  await profileSync.enableExternalSourcesSync({
    environment: ENVS.PROFILE ?? '',
    headers: { 'User-Agent': await device.getUserAgent() },
    token: access_info.access_token,
  });
}

/** Tells the outside services who is signed in. */
export async function introduceMember({ id, isMirel, country }: Member, session: Session) {
  await attempt(() => setSentryUser(id ?? '', isMirel ? 'mirel' : 'core'));
  await attempt(() => enableProfileSync(session));
  void keycloak.validateUser();
  await attempt(() =>
    analytics.crashLog.setAttributes({ isMirel: String(isMirel), userCountry: country }),
  );
  await attempt(brazeDataSender);
  if (id) await attempt(() => trackLogin(String(id)));
}
