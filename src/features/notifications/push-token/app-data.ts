import { device } from '@/platform/device';

/** Tells the back end which phone a push token belongs to. */
export async function getAppData() {
  const { systemName, systemVersion, model, version } = device.facts;
  const [requestIp, deviceId] = await Promise.all([device.getIpAddress(), device.getDeviceId()]);
  return {
    requestIp,
    deviceOs: `${systemName} ${systemVersion}`,
    deviceModel: model,
    appVersion: version,
    abTestId: '',
    deviceId,
  };
}
