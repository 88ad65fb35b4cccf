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
    // Nothing is sent yet: the page asks again, and may then get the position that is looked up
    // here.
    store.dispatch(getPosition());
  }
}

/** Answers a page that asks for the member's position, after asking the member for permission. */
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
