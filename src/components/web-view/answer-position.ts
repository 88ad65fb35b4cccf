import {
  getPermission,
  getPosition,
  hasPermissionLocation,
  isPermissionBlocked,
  PERMISSION_TYPE_LOCATION,
  type PositionRecord,
} from '@/session/permissions';
import { store } from '@/store';

interface PositionFailure {
  code: 1;
  message: string;
}

export interface AppMessage {
  event: 'getGeolocation';
  response: PositionRecord | PositionFailure;
}

const event = 'getGeolocation';

function sendPosition(post: (message: AppMessage) => void) {
  const { permission, geolocation } = store.getState();
  const { location } = permission;
  if (isPermissionBlocked(location)) {
    const message = `Permission ${PERMISSION_TYPE_LOCATION} ${location}`;
    post({ event, response: { code: 1, message } });
  } else if (geolocation.position && 'status' in geolocation.position) {
    post({ event, response: geolocation.position });
  } else {
    // The page asks again, and by then there may be one.
    store.dispatch(getPosition());
  }
}

/** Answers a page that wants to know where the member is, after asking the member. */
export async function answerPosition(post: (message: AppMessage) => void) {
  if (!hasPermissionLocation(store.getState())) {
    await store.dispatch(
      getPermission({
        permissionType: PERMISSION_TYPE_LOCATION,
        tracking: { origin: 'webview' },
      }),
    );
  }
  sendPosition(post);
}
