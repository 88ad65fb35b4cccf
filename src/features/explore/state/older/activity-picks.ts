import { isRecord } from '@/shell/helpers';
import type { Activity } from '../filter-model/types';

export interface ActivityPick {
  data: Activity;
  /** Its place in the section where it was picked. */
  index?: number;
  isSelected: boolean;
  section: 'popular' | 'all';
}

/** The value of the older activities filter, by the activities' names. */
export type ActivityPicks = Record<string, ActivityPick>;

const isPick = (value: unknown): value is ActivityPick =>
  isRecord(value) &&
  isRecord(value.data) &&
  typeof value.data.name === 'string' &&
  Array.isArray(value.data.searchTexts);

export const picksOf = (value: unknown): ActivityPick[] =>
  isRecord(value) ? Object.values(value).filter(isPick) : [];

export const namesOf = (value: unknown) => picksOf(value).map(({ data }) => data.name);
