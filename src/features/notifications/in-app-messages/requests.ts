import { locales } from '@/platform/locales';
import { exchangeWithin } from '@/session/network';
import { getAccessToken, getDeviceHeaders } from '@/session/tokens';
import { currentConfig } from '@/shell/config';
import { isRecord } from '@/shell/helpers';

export interface InAppMessage {
  id: string;
  /** "modal_gate" or "bottom_sheet_gate". A blocking message can't be closed without an answer. */
  type: string;
  /** The address of the page that shows the message. */
  url: string;
}

interface NextMessage {
  message?: InAppMessage;
  /** Sent when there is no message: how long to wait before asking again. */
  retryAfterSeconds?: number;
}

function readMessage(value: unknown): InAppMessage | undefined {
  if (!isRecord(value)) return undefined;
  const { id, type, url } = value;
  const isWhole = typeof id === 'string' && typeof type === 'string' && typeof url === 'string';
  return isWhole ? { id, type, url } : undefined;
}

async function send(
  path: string,
  init: RequestInit,
  read: (response: Response) => unknown,
  timeoutMs?: number,
): Promise<unknown> {
  const headers = {
    ...(await getDeviceHeaders()),
    'Content-Type': 'application/json',
    Authorization: `Bearer ${getAccessToken()}`,
  };
  return exchangeWithin(
    `${currentConfig.API_KESTOVA_BASE_URL}/notifications/${path}`,
    { ...init, headers },
    (response) => {
      if (!response.ok) throw new Error(`The in-app messages answered ${response.status}`);
      return read(response);
    },
    timeoutMs,
  );
}

export async function fetchNextMessage(
  personId: string,
  placement: string,
  timeoutMs: number,
): Promise<NextMessage> {
  const query = new URLSearchParams({ placement, location: locales.getTimeZone() });
  const answer = await send(
    `${encodeURIComponent(personId)}/next?${query}`,
    {},
    (response) => (response.status === 204 ? {} : response.json()),
    timeoutMs,
  );
  if (!isRecord(answer)) return {};
  const { notification, retryAfterSeconds } = answer;
  return {
    message: readMessage(notification),
    retryAfterSeconds: typeof retryAfterSeconds === 'number' ? retryAfterSeconds : undefined,
  };
}

/** Tells the back end that a message was shown or answered, so that it isn't sent again. */
export async function sendMessageEvent(
  event: 'viewed' | 'clicked' | 'closed',
  { id }: InAppMessage,
  data: Record<string, unknown> = {},
): Promise<void> {
  const body = JSON.stringify({
    event,
    location: locales.getTimeZone(),
    data,
    notification_id: id,
  });
  await send('event/send', { method: 'POST', body }, () => undefined);
}
