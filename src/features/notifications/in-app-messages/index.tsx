import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTask, useWhen } from '@/components/hooks';
import { TABS, usePrompt, wasAsked } from '@/components/prompts';
import { readUser } from '@/session/user';
import { StorageKeysDictionary } from '@/shell/constants';
import { wait } from '@/shell/helpers';
import { followScreens } from '@/shell/navigation-service';
import { logger } from '@/shell/reporting';
import { get, set } from '@/shell/storage';
import { useAppSelector, useConfig } from '@/store';
import { fetchNextMessage } from './requests';
import type { ShownMessage } from './show-message';

const { IN_APP_MESSAGES_FETCH_UNTIL_DATE } = StorageKeysDictionary;

const isTooEarly = () =>
  new Date(get(IN_APP_MESSAGES_FETCH_UNTIL_DATE) ?? 0).getTime() > Date.now();

const loadShowMessage = () => import('./show-message');

function Follower({ personId }: { personId: string }) {
  const activeScreens: readonly unknown[] = useConfig('inAppMessagesActiveScreens');
  const delay = useConfig('inAppMessagesProcessingDelayMs');
  const timeout = useConfig('inAppMessagesRequestTimeoutMs');
  const [waiting, setWaiting] = useState<{ show: () => ShownMessage }>();
  const shown = useRef<ShownMessage>(undefined);
  const begin = useTask();

  useWhen(usePrompt(waiting !== undefined, TABS), () => {
    shown.current = waiting?.show();
    setWaiting(undefined);
  });

  const look = useEffectEvent(async (screen: string) => {
    const task = begin();
    // Drops a message that waits for its turn, since the back end will send it again.
    setWaiting(undefined);
    if (shown.current?.isOpen()) {
      // Until it is answered, the back end would send the same one.
      if (shown.current.isBlocking) return;
      // A link or a notification has opened another screen, which must not lie beneath the message.
      shown.current.putOff();
    }
    if (!activeScreens.includes(screen) || isTooEarly()) return;
    try {
      await wait(delay);
      const { message, retryAfterSeconds } = await fetchNextMessage(personId, screen, timeout);
      if (retryAfterSeconds && task.isSameSession()) {
        const until = new Date(Date.now() + retryAfterSeconds * 1000);
        set(IN_APP_MESSAGES_FETCH_UNTIL_DATE, until.toISOString());
      }
      if (!message || wasAsked(message.id)) return;
      const { hasPage, showMessage } = await loadShowMessage();
      if ((await hasPage(message)) && task.isWanted())
        setWaiting({ show: () => showMessage(message) });
    } catch (error) {
      logger.warning('In-app messages', error);
    }
  });

  useEffect(() => {
    const stop = followScreens((screen) => look(screen));
    return () => {
      stop();
      if (shown.current?.isOpen()) shown.current.putOff();
    };
  }, []);
  return null;
}

/** Asks the back end on some screens for a message, and shows it above them. */
export function InAppMessages() {
  const isEnabled = useConfig('isInAppMessagesEnabled');
  const { id } = useAppSelector(readUser);
  return isEnabled && id ? <Follower key={id} personId={id} /> : null;
}
