import { useApolloClient } from '@apollo/client/react';
import { tokenStore } from '@/session/tokens';
import { trackEvent } from '@/shell/reporting';
import { get, getBoolean, set } from '@/shell/storage';
import { StorageKeysDictionary } from '@/shell/tables';

const { CURRENT_PUSH_NOTIFICATION_TOKEN, PUSH_NOTIFICATION_TOKEN_CHANGED, PUSH_NOTIFICATION_TOKEN_ID } =
  StorageKeysDictionary;
