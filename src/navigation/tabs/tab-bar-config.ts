import type { ElementType } from 'react';
import { icons } from '@/design-system/assets';

interface TabBarItem {
  activeIcon: ElementType;
  inactiveIcon: ElementType;
  /** A key of the namespace "code_cross". */
  label: string;
  /** The tab's name in events. */
  eventName: string;
}

export const TAB_BAR_CONFIG = {
  Attendance: {
    activeIcon: icons.CheckinFilled,
    inactiveIcon: icons.Checkin,
    label: 'tab_bar.checkin',
    eventName: 'check_in',
  },
  Explore: {
    activeIcon: icons.SearchFilled,
    inactiveIcon: icons.Search,
    label: 'tab_bar.explore',
    eventName: 'explore',
  },
  Profile: {
    activeIcon: icons.UserFilled,
    inactiveIcon: icons.User,
    label: 'tab_bar.profile',
    eventName: 'profile',
  },
} satisfies Record<string, TabBarItem>;

export type TabName = keyof typeof TAB_BAR_CONFIG;

export const getTabBarConfig = () => TAB_BAR_CONFIG;

export const isTab = (name: string | undefined): name is TabName =>
  name !== undefined && Object.hasOwn(TAB_BAR_CONFIG, name);

/** Finds a tab regardless of upper and lower case, since links name tabs by hand. */
export const findTab = (name: string | undefined): TabName | undefined =>
  Object.keys(TAB_BAR_CONFIG)
    .filter(isTab)
    .find((tab) => tab.toLowerCase() === name?.toLowerCase());
