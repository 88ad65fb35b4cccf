/*
 * Turns the service's untyped answer into completions whose fields have been checked. Unusable
 * records are dropped and unusable optional fields become undefined, so one bad entry doesn't cost
 * the whole list.
 */
import { isRecord, textOf } from '@/shell/helpers';
import type { ApiAnswer } from './call-api';

export interface Completion {
  /** The id of a partner, trainer or app whose page the row opens. */
  id?: string;
  content: string;
  type?: string | string[];
  distance?: { value: number; unit: string };
  image_url?: string;
  app_slug?: string;
}

export interface CompletionAnswer {
  id: string;
  /** Undefined if the service's answer has no list. */
  completions?: Completion[];
}

const isText = (value: unknown) => typeof value === 'string';

/**
 * Returns a list of one or none, so that flatMap both converts and filters. A record without a
 * text as content gives none.
 */
function toCompletion(record: unknown): Completion[] {
  if (!isRecord(record) || !isText(record.content)) return [];
  const { content, type, distance } = record;
  // A distance needs both a number and a unit: { value: 2 } alone becomes undefined.
  const { value, unit } = isRecord(distance) ? distance : { value: undefined, unit: undefined };
  return [
    {
      content,
      id: textOf(record.id),
      type: Array.isArray(type) ? type.filter(isText) : textOf(type),
      distance: typeof value === 'number' && isText(unit) ? { value, unit } : undefined,
      image_url: textOf(record.image_url),
      app_slug: textOf(record.app_slug),
    },
  ];
}

/**
 * An empty array stays an empty list, while a missing one becomes undefined, which
 * searchAutoComplete uses to skip tracking.
 */
export const toCompletionAnswer = ({ id, completions }: ApiAnswer): CompletionAnswer => ({
  id: textOf(id) ?? '',
  completions: Array.isArray(completions) ? completions.flatMap(toCompletion) : undefined,
});
