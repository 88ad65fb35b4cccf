export { isUserInactive } from './is-user-inactive';
export { SubscriberBottomTabNavigator } from './subscriber-tabs';
export { MirelTabBar, SubscriberTabBar } from './tab-bar';
export { getTabBarConfig, TAB_BAR_CONFIG } from './tab-bar-config';
