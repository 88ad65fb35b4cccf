/*
 * Builds the settings menu as data: sections of options, each with a translation key as its label
 * and an action that opens an identity page or a web page. What the account section holds depends
 * on the member, since the usage statement and the plan have conditions. The about section has the
 * same options for everyone, but the address of the terms ends with the member's country.
 */
import { prefixes } from '../../addresses';
import type { Resolvers } from '../context';

const text = (key: string) => ({ __typename: 'Translation', key, namespace: 'settings' });
const identityPage = (urlId: string) => ({ __typename: 'SettingsIdentityPage', urlId });
const webPage = (url: string) => ({ __typename: 'SettingsWebPage', url });

export const settings: Resolvers = {
  Query: {
    settings: (_, __, { member, origin }) => {
      const site = origin + prefixes.site;
      const account = [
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
          id: 'usage-statement',
          type: 'USAGE_STATEMENT',
          label: text('option.usage_statement'),
          icon: 'BulletList',
          action: identityPage('usage_statement'),
        },
      ];
      // Kept out of the account list because it depends on hasPlan; it is appended after the
      // options that passed the filter.
      const plan = {
        id: 'plan',
        type: 'PLAN',
        label: text('option.plan'),
        icon: 'Crown',
        action: identityPage('plan_management_menu'),
      };
      const about = [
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
          action: webPage(`${site}/terms/${member.user.country}`),
        },
      ];
      // Holds back only the usage statement, which needs isEnabled to be exactly true. With
      // isEnabled false and hasPlan true, the account section holds account, family-member and
      // plan.
      const isOffered = ({ type }: { type: string }) =>
        type !== 'USAGE_STATEMENT' || member.usageStatement.isEnabled === true;
      return {
        sections: [
          {
            id: 'account',
            title: text('section.account'),
            options: [...account.filter(isOffered), ...(member.user.hasPlan ? [plan] : [])],
          },
          { id: 'about', title: text('section.about'), options: about },
        ],
      };
    },
    usageStatementFeature: (_, __, { member }) => member.usageStatement,
  },
};
