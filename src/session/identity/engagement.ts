/*
 * Keeps the engagement service in step with who is signed in on this device. Signing in sets the
 * SDK up, names the user, opts in to push and marks the device as enabled; leaving undoes the push
 * subscription. The user's id and the platform are read from the current tokens, so these calls
 * need a session. Errors are logged as warnings and don't reach the caller.
 */
import { engagement } from '@/platform/engagement';
import { os } from '@/platform/os';
import { currentConfig } from '@/shell/config';
import { logger } from '@/shell/reporting';
import { getFromTokens } from './token-claims';

/** Tells the engagement service who uses this device. */
export function brazeDataSender() {
  try {
    const userId = String(getFromTokens().uid);
    const apiKey = currentConfig.BRAZE_API_KEY ?? '';
    logger.info(`Braze Module configure SDK - ${os}`);
    engagement.configure(apiKey, os === 'ios' ? userId : undefined);
    engagement.changeUser(userId);
    engagement.setPushSubscription('optedin');
    // Has a `try` of its own, so a failure here is logged there and doesn't end up in the `catch`
    // below.
    brazeRegisterDeviceEnabled();
  } catch (error) {
    logger.warning('brazeDataSender: Could not retrieve userId', error);
  }
}

/**
 * Tells the engagement service whether the member uses this device; sent on the older platform
 * only.
 */
export function changeDeviceAttributeValue(value: boolean) {
  try {
    // Members with any other `fid` are left without the attribute, for true and false alike.
    if (getFromTokens().fid !== 'core') return;
    engagement.setCustomAttribute('device_enabled', value);
  } catch (error) {
    logger.warning('brazeDataSender: Could not change the attribute device_enabled', error);
  }
}

export function brazeRegisterDeviceEnabled() {
  changeDeviceAttributeValue(true);
}

export function brazeRegisterDeviceDisabled() {
  changeDeviceAttributeValue(false);
}

export function dissociateCurrentDevice() {
  try {
    engagement.setPushSubscription('unsubscribed');
    // On other systems the SDK stays enabled and only the push subscription ends.
    if (os === 'ios') engagement.disable();
  } catch (error) {
    logger.warning('dissociateCurrentDevice: Could not disassociate user current device', error);
  }
}
