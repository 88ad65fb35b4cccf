import { activityNames } from '../../site/texts';
import { activities } from '../../world/catalogue/activities';
import { type PartnerHit, type Search, searchTown } from '../../world/catalogue/search';
import type { WellnessApp } from '../../world/catalogue/types';
import { now } from '../../world/clock';
import { matcher, searchable } from '../../world/words';
import { centreOf, type World } from '../../world/world';
import { addressOf } from '../base';

/** The most suggested search texts; the rest of the list is for partners, trainers and apps. */
const MOST_SUGGESTIONS = 4;

/**
 * Search texts in this language. Short ones come first, because they find more than longer ones
 * with the same beginning.
 */
export async function termsIn(language: string): Promise<string[]> {
  // Other search texts than the activities' names exist only in English.
  const terms = /^en\b/.test(language)
    ? activities.flatMap(({ searchTexts }) => searchTexts).map((each) => each.toLowerCase())
    : activities.map(await activityNames(language));
  return [...new Set(terms)].sort((a, b) => a.length - b.length);
}

const distanceOf = (metres: number) =>
  metres < 1000 ? { value: Math.round(metres), unit: 'm' } : { value: metres / 1000, unit: 'km' };

type Asked = Pick<Search, 'planId' | 'kinds' | 'near'> & {
  text: string;
  limit: number;
  terms: string[];
};

/**
 * Suggestions for a text: first search texts with results, then what has this name, then what else
 * it finds.
 */
export function complete(world: World, origin: string, { limit, terms, ...search }: Asked) {
  if (!search.text.trim()) return [];
  const setting = { centre: centreOf(world), now: now(world), timeZone: world.timeZone };
  const matches = matcher(search.text);

  function findsAnything(text: string) {
    const { facilities, trainers, classes, apps } = searchTown(setting, {
      ...search,
      text,
      limit: 1,
    });
    return facilities.length + trainers.length + classes.length + apps.length > 0;
  }
  const suggestions: { content: string; type: string }[] = [];
  for (const content of terms) {
    if (suggestions.length === MOST_SUGGESTIONS) break;
    if (matches(searchable(content)) && findsAnything(content)) {
      suggestions.push({ content, type: 'activity' });
    }
  }

  const livePartner = (kind: string) => (hit: PartnerHit) => ({
    id: hit.partner.id,
    content: hit.partner.name,
    type: [kind],
    image_url: addressOf({ origin }, hit.partner.logo),
    distance: distanceOf(hit.metres),
  });
  const liveApp = ({ id, name, logo, slug }: WellnessApp) => ({
    id,
    content: name,
    type: ['app_entity'],
    image_url: addressOf({ origin }, logo),
    app_slug: slug,
  });
  const kinds = (search.kinds ?? ['facility', 'trainer', 'app']).filter((kind) => kind !== 'class');
  const found = searchTown(setting, { ...search, kinds });
  const live = [
    ...found.facilities.map(livePartner('facility_entity')),
    ...found.trainers.map(livePartner('pt_entity')),
    ...found.apps.map(liveApp),
  ];
  const named = live.filter(({ content }) => matches(searchable(content)));

  return [...suggestions, ...new Set([...named, ...live])].slice(0, limit);
}
