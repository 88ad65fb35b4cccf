import { device } from '@/platform/device';
import { service } from '@/shell/reporting';

/** Headers that tell the identity server which device and app version is asking. */
export async function getDeviceHeaders(): Promise<Record<string, string>> {
  const [instanceId, userAgent] = await Promise.all([
    service.getInstanceId(),
    device.getUserAgent(),
  ]);
  return {
    'User-Agent': userAgent,
    'App-Version': device.facts.version,
    ...(instanceId ? { 'x-device-id': instanceId } : {}),
  };
}
