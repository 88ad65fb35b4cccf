import type { FilterDefinition } from '../state/filter-model/types';
import { namesOf } from '../state/older/activity-picks';

export const getPreviousFilterApplied = ({ value }: FilterDefinition) => namesOf(value).join(',');

/** What the older activities filter reports of a choice. */
export const getEventParams = (value: unknown): [filterValue: string] => [namesOf(value).join(',')];
