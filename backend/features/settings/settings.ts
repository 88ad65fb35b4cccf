/*
 * Builds the settings screen as two sections of options, one for the account and one with help and
 * terms. Each option has an action that opens an identity page, a web page or a screen in the app.
 * The options are written out in full first, and those that do not apply to the member are left
 * out when the sections are put together.
 */
import { prefixes } from '../../addresses';
import type { Resolvers, ResolversTypes } from '../../gateways/frontdoor.generated';
import { hasAppsOnly, planOf } from '../../world/members/subscription';
import { textsOf } from '../base';

type Option = Awaited<ResolversTypes['SettingsOption']>;

const text = textsOf('settings');
/**
 * `as const` keeps `__typename` a literal type instead of a plain string, which the union of
 * actions needs to tell its members apart.
 */
const identityPage = (urlId: string) => ({ __typename: 'SettingsIdentityPage', urlId }) as const;
const webPage = (url: string) => ({ __typename: 'SettingsWebPage', url }) as const;

export const settings: Resolvers = {
  Query: {
    settings: (_, __, { world, member, origin }) => {
      // Web pages need a whole address, so it begins with the one to which this request was sent.
      const site = origin + prefixes.site;
      const account: Option[] = [
        {
          id: 'account',
          type: 'ACCOUNT',
          label: text('option.personal_details'),
          icon: 'User',
          action: identityPage('account_settings'),
        },
        {
          id: 'family-member',
          type: 'FAMILY_MEMBER',
          label: text('option.family_member'),
          icon: 'FamilyMember',
          action: identityPage('family_member'),
        },
        {
          id: 'health-data',
          type: 'HEALTH_DATA',
          label: text('option.health_data'),
          icon: 'Favorite',
          action: { __typename: 'SettingsScreen', screen: 'HealthPermission', params: {} },
        },
        {
          id: 'usage-statement',
          type: 'USAGE_STATEMENT',
          label: text('option.usage_statement'),
          icon: 'BulletList',
          action: identityPage('usage_statement'),
        },
      ];
      // Kept apart from the account options because it depends on the member's subscription; it is
      // added as the last of them.
      const plan: Option = {
        id: 'plan',
        type: 'PLAN',
        label: text('option.plan'),
        icon: 'Crown',
        action: identityPage('plan_management_menu'),
      };
      // The terms differ by country: a member whose country is "pt" gets an address that ends in
      // "/terms/pt".
      const about: Option[] = [
        {
          id: 'help',
          type: 'HELP',
          label: text('option.help_center'),
          icon: 'Info',
          action: webPage(`${site}/help`),
        },
        {
          id: 'terms',
          type: 'TERMS',
          label: text('option.terms_of_use'),
          icon: 'ShieldCheck',
          action: webPage(`${site}/terms/${member.country}`),
        },
      ];
      // Takes a current plan, and a member who has more than just apps.
      const managesPlan = planOf(world, member) && !hasAppsOnly(member);
      // Only the usage statement has a condition here; every other type passes.
      const isOffered = ({ type }: { type: string }) =>
        type !== 'USAGE_STATEMENT' || member.usageStatement.isEnabled;
      return {
        sections: [
          {
            id: 'account',
            title: text('section.account'),
            options: [...account.filter(isOffered), ...(managesPlan ? [plan] : [])],
          },
          { id: 'about', title: text('section.about'), options: about },
        ],
      };
    },
    // The same object whose `isEnabled` decides above whether the option is listed.
    usageStatementFeature: (_, __, { member }) => member.usageStatement,
  },
};
