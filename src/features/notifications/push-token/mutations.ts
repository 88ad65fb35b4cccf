import type { TypedDocumentNode } from '@apollo/client';
import { Kind, visit } from 'graphql';
import { RegisterPushNotificationTokenDocument } from './documents.generated';

/** The same operation under the name of another flow, by which the server tells its callers apart. */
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

/** At a login. */
export const REGISTER_PUSH_NOTIFICATION_TOKEN = RegisterPushNotificationTokenDocument;

/** When the app opens with a session. */
export const REGISTER_PUSH_NOTIFICATION_TOKEN_LOGGED = inFlow(
  RegisterPushNotificationTokenDocument,
  'user-session-logged',
);

/** When the device gets a new token while the app runs. */
export const REGISTER_PUSH_NOTIFICATION_TOKEN_REFRESHED = inFlow(
  RegisterPushNotificationTokenDocument,
  'firebase-token-refreshed',
);
