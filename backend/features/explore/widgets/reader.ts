/*
 * Gathers what the widget builders need to know about a request: its context, the texts of its
 * language and the current time in its world. The texts are kept by language and shared between
 * requests, while the time is read anew for each reader.
 */
import type { GatewayContext } from '../../../gateways/context';
import { activityNames, catalogueTexts, type PageText, siteTexts } from '../../../site/texts';
import type { Activity } from '../../../world/catalogue/activities';
import type { Setting } from '../../../world/catalogue/search';
import type { WellnessApp } from '../../../world/catalogue/types';
import { now } from '../../../world/clock';
import { type WallTime, wallTimeOf } from '../../../world/local-time';
import { memo } from '../../../world/memo';
import { centreOf } from '../../../world/world';

interface Words {
  t: PageText;
  nameOf: (named: Pick<Activity, 'name' | 'translationKey'>) => string;
  appTitle: (app: WellnessApp) => string;
}

/**
 * The member with their language. Cards show texts unchanged, so names, hours and distances are
 * formatted here.
 */
export interface Reader extends GatewayContext, Setting, Words {
  wallTime: WallTime;
}

/**
 * Holds promises, not finished words, so requests that come during the first load can wait for the
 * same one.
 */
const wordsByLanguage = memo<Promise<Words>>(20);

async function readWords(language: string): Promise<Words> {
  const { appTitle } = await catalogueTexts(language);
  return {
    t: await siteTexts(language, 'explore'),
    nameOf: await activityNames(language),
    appTitle,
  };
}

export async function readerOf(context: GatewayContext): Promise<Reader> {
  const { world, language } = context;
  const { timeZone } = world;
  const words = await wordsByLanguage(language, () => readWords(language));
  // Read once, after the texts have loaded, so that now and wallTime describe the same moment.
  const at = now(world);
  return {
    ...context,
    ...words,
    centre: centreOf(world),
    timeZone,
    now: at,
    wallTime: wallTimeOf(at, timeZone),
  };
}
