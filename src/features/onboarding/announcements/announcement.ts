import { fieldsOf, isRecord } from '@/shell/helpers';
import type { Translate } from '@/shell/i18n';

/** A key of the namespace "fes" with its parameters. */
export interface Words {
  key?: string | null;
  params?: unknown;
}

interface ServerEvent {
  name?: string | null;
  params?: unknown;
}

interface Action {
  label?: Words | null;
  events?: { clickstream?: ServerEvent | null } | null;
  /** The page of the identity server that the button opens. */
  param?: string | null;
}

export interface LinkText {
  url?: string | null;
  label?: Words | null;
  clickstream?: ServerEvent | null;
  enabled?: boolean | null;
}

/** A message for a former employee. The server may leave out parts of it. */
interface Announcement {
  title?: Words | null;
  description?: (Words & { label?: Words | null; linkTexts?: readonly LinkText[] | null }) | null;
  accessibilityLabels?: { closeWindow?: Words | null; titleScreen?: Words | null } | null;
  action?: Action | null;
  secondaryAction?: Action | null;
  events?: { pageview?: ServerEvent | null } | null;
}

/** The check-in tab passes the server's record, but a link can open this route without one. */
const isAnnouncement = (value: unknown): value is Announcement =>
  isRecord(value) && isRecord(value.title);

export const readAnnouncement = (value: unknown): Announcement =>
  isAnnouncement(value) ? value : {};

export function say(t: Translate, words: Words | null | undefined, otherwise: string): string {
  return t(words?.key || otherwise, fieldsOf(words?.params));
}
