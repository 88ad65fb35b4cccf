import type { FilterDefinition } from '../state/filter-model/types';
import { namesOf } from '../state/older/activity-picks';

export const getPreviousFilterApplied = ({ value }: FilterDefinition) => namesOf(value).join(',');

/** The event parameter for a choice in the older activities filter. */
export const getEventParams = (value: unknown): [filterValue: string] => [namesOf(value).join(',')];
