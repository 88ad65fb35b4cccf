/*
 * Builds the explore page's story widget: three chapters with one picture each, about either a
 * fixed studio or a fixed app. `storyWidget` chooses the subject from the search result, `story`
 * makes the part common to both, and the chosen branch adds the entity type and the button
 * actions.
 */
import { findApp } from '../../../world/catalogue/apps';
import { partnerOf } from '../../../world/catalogue/partners';
import type { Found } from '../../../world/catalogue/search';
import { action, addressOf, route, translation } from '../../base';
import type { Reader } from './reader';
import type { Widget } from './widget';

const CHAPTERS = ['first', 'second', 'third'];
const STUDIO = 'linden-yoga-loft';

/** Without the cover, which may be on the same page among the similar partners. */
export const studioStoryPhotos = () => partnerOf(STUDIO).photos.slice(1, 1 + CHAPTERS.length);

interface Subject {
  id: string;
  logo: string;
  photos: string[];
}

function story(reader: Reader, key: string, { id, logo, photos }: Subject): Widget {
  const content = CHAPTERS.map((chapter, index) => {
    // The logo stands in for a missing photo: with two photos, the third chapter shows the logo.
    const url = addressOf(reader, photos[index] ?? logo);
    return { id: `${id}-${chapter}`, name: `${key}.${chapter}`, url, collapsedUrl: url };
  });
  return {
    id: 'STORY',
    component: 'STORY',
    title: `${key}.title`,
    description: `${key}.description`,
    icon: addressOf(reader, logo),
    widgetItems: [{ __typename: 'ExploreWidgetStoryV2', partnerId: id, content }],
  };
}

/**
 * The story of the town's exclusive studio. Members whose plan doesn't include it see that of an
 * app.
 */
export function storyWidget(reader: Reader, found: Found): Widget | undefined {
  const studio = partnerOf(STUDIO);
  // Compares objects, not ids, so the search has to hand out the same partner object as
  // `partnerOf`.
  if (found.facilities.some(({ partner }) => partner === studio)) {
    const key = 'widget.story.studio';
    const visit = action(translation(`${key}.button`), {
      action: 'NAVIGATE',
      route: route('PartnerPage', { partnerId: studio.id, origin: 'explore' }),
    });
    // The copy replaces the photos for the story only and leaves the partner as it is.
    const subject = { ...studio, photos: studioStoryPhotos() };
    const widget = story(reader, key, subject);
    return { ...widget, entityType: 'facility', ctaWidget: visit, ctaButton: visit };
  }

  const app = findApp('stillpond');
  // The button's route is made from the activation key, so without one there is no widget.
  // `filled` drops the `undefined`.
  if (!app?.activationKey) return undefined;
  const key = 'widget.story.app';
  const label = translation(`${key}.button`);
  // The two actions differ here: the widget leads to the app's page, the button to the route from
  // its activation key.
  return {
    ...story(reader, key, app),
    entityType: 'app',
    ctaWidget: action(label, {
      action: 'NAVIGATE',
      route: route('AppPage', { slug: app.slug, origin: 'explore' }),
    }),
    ctaButton: action(label, { action: 'APP', route: route(app.activationKey) }),
  };
}
