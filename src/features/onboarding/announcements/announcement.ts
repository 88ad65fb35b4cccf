import { fieldsOf, isRecord } from '@/shell/helpers';
import type { Translate } from '@/shell/i18n';

/** A text of the namespace "fes". */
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
  /** The identity server's page that the action leads to. */
  param?: string | null;
}

export interface LinkText {
  url?: string | null;
  label?: Words | null;
  clickstream?: ServerEvent | null;
  enabled?: boolean | null;
}

/** What a former employee is told; the server may leave out any part of it. */
interface Announcement {
  title?: Words | null;
  description?: (Words & { label?: Words | null; linkTexts?: readonly LinkText[] | null }) | null;
  accessibilityLabels?: { closeWindow?: Words | null; titleScreen?: Words | null } | null;
  action?: Action | null;
  secondaryAction?: Action | null;
  events?: { pageview?: ServerEvent | null } | null;
}

/** The check-in tab hands the server's record over whole; a link could open the route without. */
const isAnnouncement = (value: unknown): value is Announcement =>
  isRecord(value) && isRecord(value.title);

export const readAnnouncement = (value: unknown): Announcement =>
  isAnnouncement(value) ? value : {};

export function say(t: Translate, words: Words | null | undefined, otherwise: string): string {
  return t(words?.key || otherwise, fieldsOf(words?.params));
}
