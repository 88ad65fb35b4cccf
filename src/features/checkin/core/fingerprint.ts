import { device } from '@/platform/device';
import { os, osVersion } from '@/platform/os';
import { service } from '@/shell/reporting';
import {
  getLastValidPosition,
  type JudgedPosition,
  storeLastValidPosition,
} from './last-valid-position';

export async function getDeviceDetails() {
  const { latitude, longitude } = getLastValidPosition();
  return {
    version: device.facts.version,
    ip_address: await device.getIpAddress(),
    mac_address: await device.getMacAddress(),
    device_os: os,
    os_version: osVersion,
    device_model_id: device.facts.modelId,
    device_model: device.facts.model,
    firebase_instance_id: await service.getInstanceId(),
    last_valid_latitude: String(latitude),
    // The service spells it this way.
    last_valid_longitute: String(longitude),
  };
}

/**
 * Data about the device and its position. It includes the last genuine position, with which the
 * service compares this one.
 */
export async function composeAttendanceFingerprint(position?: JudgedPosition) {
  const details = await getDeviceDetails();
  if (position) storeLastValidPosition(position);
  return { ...details, mocked_location: String(position?.mocked) };
}
