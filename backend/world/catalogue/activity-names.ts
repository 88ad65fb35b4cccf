/*
 * Collects the texts under which an activity can be found, from its own search texts and from the
 * translation files of the app. The files are read only when names are first asked for, and
 * finished lists are kept per activity.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { lazy } from '../memo';
import type { Activity } from './activities';

/**
 * Relative to this folder, three levels up; moving the module breaks the path.
 */
const TEXTS = join(__dirname, '../../../src/resources/translations/namespaced');

const tables = lazy((): Record<string, string>[] =>
  readdirSync(TEXTS)
    .map((language) => join(TEXTS, language, 'partner_activities.json'))
    .filter(existsSync)
    .map((file) => JSON.parse(readFileSync(file, 'utf8'))),
);

/**
 * The files hold keys without the namespace: "partner_activities.activities.yoga" is looked up as
 * "activities.yoga". A language that lacks the key adds nothing.
 */
const translationsOf = ({ translationKey }: { translationKey: string }) =>
  tables().flatMap((table) => table[translationKey.replace('partner_activities.', '')] ?? []);

/**
 * Keyed by the object, not by its id, so a new object for the same activity is worked out again.
 */
const known = new Map<Activity, string[]>();

/** All names of an activity, in every language that the app shows. */
export function namesOf(activity: Activity): string[] {
  const { id, searchTexts, category } = activity;
  const names = known.get(activity) ?? [
    ...new Set([id, ...searchTexts, ...translationsOf(activity), ...translationsOf(category)]),
  ];
  known.set(activity, names);
  return names;
}
