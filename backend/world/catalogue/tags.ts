import type { Partner } from './types';

export interface Tag {
  id: string;
  slug: string;
  /** A key that both "partner_tags" and "explore_ux" have. */
  translationKey: string;
  /** In English. */
  name: string;
}

const recentlyEnabled: Tag = {
  id: 'recently-enabled',
  slug: 'recently-enabled',
  translationKey: 'tag.recently_enabled',
  name: 'New',
};

export function tagsOf(partner: Partner): Tag[] {
  return partner.isNew ? [recentlyEnabled] : [];
}
