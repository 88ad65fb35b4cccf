import type { TypedDocumentNode } from '@apollo/client';
import { Kind, visit } from 'graphql';
import { RegisterPushNotificationTokenDocument } from './documents.generated';

/** The same mutation with another flow in its name, by which the server knows the occasion. */
function inFlow<Result, Variables>(
  document: TypedDocumentNode<Result, Variables>,
  flow: string,
): TypedDocumentNode<Result, Variables> {
  return visit(document, {
    Directive: (directive) => ({
      ...directive,
      arguments: directive.arguments?.map((argument) => ({
        ...argument,
        value: { kind: Kind.STRING, value: flow },
      })),
    }),
  });
}

/** Sent at a login. */
export const REGISTER_PUSH_NOTIFICATION_TOKEN = RegisterPushNotificationTokenDocument;

/** Sent when the app opens with a session. */
export const REGISTER_PUSH_NOTIFICATION_TOKEN_LOGGED = inFlow(
  RegisterPushNotificationTokenDocument,
  'user-session-logged',
);

/** Sent when the device gets a new token while the app runs. */
export const REGISTER_PUSH_NOTIFICATION_TOKEN_REFRESHED = inFlow(
  RegisterPushNotificationTokenDocument,
  'firebase-token-refreshed',
);
