import { device } from '@/platform/device';
import { service } from '@/shell/reporting';

/** Who asks, for the identity server. */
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
