import type { AccountInfo, UserRecord } from '@/session/user';

/** Events by which services that don't know the state store report to it. */
export const Events = {
  REMOTE_CONFIG_LOADING_COMPLETED: 'REMOTE_CONFIG_LOADING_COMPLETED',
  NOTIFICATION_SET_PENDING_PUSHES: 'NOTIFICATION_SET_PENDING_PUSHES',
  KEYCLOAK_HANDLE_LOGIN: 'KEYCLOAK_HANDLE_LOGIN',
  KEYCLOAK_HANDLE_LOGIN_ERROR: 'KEYCLOAK_HANDLE_LOGIN_ERROR',
  KEYCLOAK_HANDLE_IN_APP_BROWSER: 'KEYCLOAK_HANDLE_IN_APP_BROWSER',
  KEYCLOAK_VALIDATE_MIGRATION_LOGOUT: 'KEYCLOAK_VALIDATE_MIGRATION_LOGOUT',
} as const;

type EventName = keyof typeof Events;

/** The arguments that go with each event. */
interface EventPayloads {
  /** By remote key. */
  REMOTE_CONFIG_LOADING_COMPLETED: [{ config: Record<string, unknown> }];
  NOTIFICATION_SET_PENDING_PUSHES: [
    {
      isRatingPushPending: boolean;
      isWhatsNextPushPending: boolean;
      isDecliningUsagePushPending: boolean;
    },
  ];
  KEYCLOAK_HANDLE_LOGIN: [{ userData: UserRecord; accountInfo: AccountInfo }];
  KEYCLOAK_HANDLE_LOGIN_ERROR: [];
  KEYCLOAK_HANDLE_IN_APP_BROWSER: [];
  KEYCLOAK_VALIDATE_MIGRATION_LOGOUT: [{ error: string }];
}

type Handler<Name extends EventName> = (...payload: EventPayloads[Name]) => void;

type Handlers = { [Name in EventName]: Set<Handler<Name>> };

const noHandlers = (): Handlers => ({
  REMOTE_CONFIG_LOADING_COMPLETED: new Set(),
  NOTIFICATION_SET_PENDING_PUSHES: new Set(),
  KEYCLOAK_HANDLE_LOGIN: new Set(),
  KEYCLOAK_HANDLE_LOGIN_ERROR: new Set(),
  KEYCLOAK_HANDLE_IN_APP_BROWSER: new Set(),
  KEYCLOAK_VALIDATE_MIGRATION_LOGOUT: new Set(),
});

let handlers = noHandlers();

/** Calls the handlers at once, in the order in which they were registered. */
export function emitEvent<Name extends EventName>(name: Name, ...payload: EventPayloads[Name]) {
  for (const handler of [...handlers[name]]) handler(...payload);
}

/** Returns the way to stop listening. */
export function registerListener<Name extends EventName>(name: Name, handler: Handler<Name>) {
  const registered = handlers[name];
  registered.add(handler);
  return () => {
    registered.delete(handler);
  };
}

export function removeAllListeners() {
  handlers = noHandlers();
}
