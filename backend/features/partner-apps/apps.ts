/*
 * Answers for the list of nutrition apps and for the page of a single app. The list is split into
 * apps the member has activated and apps the member could activate. The page joins the app's data
 * with the guide from `guideTo` and the button from `buttonOf`. `whyNoAccess` decides in both
 * queries, but the list is stricter than the page, which also lets suspended members try.
 */
import { notFound } from '../../gateways/errors';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { activityNames, catalogueTexts, siteTexts } from '../../site/texts';
import { apps, findApp } from '../../world/catalogue/apps';
import type { WellnessApp } from '../../world/catalogue/types';
import { type AccessRefusal, whyNoAccess } from '../../world/members/access';
import { activatedApps, isActivated } from '../../world/members/activations';
import type { Member } from '../../world/members/member';
import { findPlan } from '../../world/plans';
import type { World } from '../../world/world';
import { action, addressOf, label, textsOf } from '../base';
import { sharePathOf } from '../partner';

const listText = textsOf('apps_list');
const t = textsOf('partner_apps');

/**
 * Only the first activity counts, the one that also gives `mainCategory` in the list. An app
 * without activities is not for nutrition.
 */
const isForNutrition = ({ activities: [first] }: WellnessApp) => first?.category.id === 'nutrition';

/**
 * Whether the app's button works. It does for suspended members, because it then leads to the
 * payment.
 */
const mayTry = (reason: AccessRefusal | null) => reason === null || reason === 'plan-suspended';

/**
 * Returns null for no button at all, which is the case without a plan or an activation key. Other
 * refusals, except a suspended plan, give a disabled button that explains itself.
 */
function buttonOf(world: World, member: Member, app: WellnessApp) {
  const reason = whyNoAccess(world, member, app);
  if (reason === 'no-plan' || !app.activationKey) return null;
  if (mayTry(reason)) {
    // "Open" needs full access, so a suspended member reads "activate" even on an app activated
    // before.
    return action(t(!reason && isActivated(world, member, app) ? 'open' : 'activate'));
  }
  const plan = findPlan(app.minimumPlanId)?.name ?? '';
  // The refusal is part of the text's key, so a new kind of refusal needs its own `unavailable`
  // text.
  return action(t(`unavailable.${reason}`, { plan }), { enabled: false });
}

/** What a member of any app is told, in the member's language. */
async function guideTo({ name, languages, activationKey }: WellnessApp, reader: string) {
  // An app that can't be activated has no steps to explain, so the texts aren't loaded for it.
  if (!activationKey) return { steps: [], information: [] };
  const words = await siteTexts(reader, 'catalogue');
  const app = { app: name };
  const languageNames = new Intl.DisplayNames(reader, { type: 'language' });
  // Names are in the reader's language: `en` and `de` become "English, German" for an English
  // reader and "anglais, allemand" for a French one. That is why the first letter is capitalised
  // below.
  const spoken = languages.map((tag) => languageNames.of(tag) ?? tag).join(', ');
  return {
    steps: [
      words('activation.link', app),
      words('activation.account'),
      words('activation.install', app),
    ],
    information: [
      {
        title: words('information.languages'),
        content: label(spoken.charAt(0).toUpperCase() + spoken.slice(1)),
      },
      {
        title: words('information.subscriber'),
        content: label(words('information.subscriber.text', app)),
      },
    ],
  };
}

export const wellnessApps: Resolvers = {
  Query: {
    async appsList(_, __, context) {
      const { world, member } = context;
      const nameOf = await activityNames(context.language);
      const { appTitle } = await catalogueTexts(context.language);
      // The names are loaded before this, so it needs no waiting and can be passed to `map`.
      const listed = (app: WellnessApp) => {
        const [first] = app.activities;
        return {
          id: app.id,
          slug: app.slug,
          name: app.name,
          title: appTitle(app),
          logoUrl: addressOf(context, app.logo),
          mainCategory: first ? nameOf(first.category) : '',
        };
      };
      // Activated apps are listed without asking for access. Those not activated are listed only
      // if nothing at all stands in the way, so a suspended member finds them in neither list.
      const activated = activatedApps(world, member).filter(isForNutrition);
      return {
        title: listText('nutrition.title'),
        tag: listText('nutrition.tag'),
        listTitle: listText('nutrition.list_title'),
        activatedAppsListTitle: listText('nutrition.activated_apps.list_title'),
        activated: activated.map(listed),
        nonActivated: apps()
          .filter(isForNutrition)
          .filter((app) => !activated.includes(app) && !whyNoAccess(world, member, app))
          .map(listed),
      };
    },
    async appPage(_, { slug }, context) {
      const { world, member } = context;
      const app = findApp(slug);
      if (!app) throw notFound('There is no such app.');
      const nameOf = await activityNames(context.language);
      const { appTitle } = await catalogueTexts(context.language);
      const guide = await guideTo(app, context.language);
      // The fields after `...app` replace the raw ones, such as the logo's path by its address;
      // the rest of the app passes through. The activation key follows `mayTry` as the button
      // does, so a disabled button comes without a key.
      return {
        app: {
          ...app,
          title: appTitle(app),
          logo: addressOf(context, app.logo),
          activities: app.activities.map(nameOf),
          shareUrl: app.website && addressOf(context, sharePathOf(app.slug, 'apps')),
          gallery: app.photos.map((path) => ({ id: path, uri: addressOf(context, path) })),
        },
        moreInformation: guide.information,
        aboutScreenTitle: t('about.title'),
        aboutLabel: t('about.row', { name: app.name }),
        activitiesLabel: t('activities'),
        howToActivateLabel: t('how_to_activate'),
        moreInformationLabel: t('more_information'),
        activationDescription: guide.steps,
        activationKey: mayTry(whyNoAccess(world, member, app)) ? app.activationKey : null,
        button: buttonOf(world, member, app),
      };
    },
  },
};
