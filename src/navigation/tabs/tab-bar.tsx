/*
 * Draws the bottom tabs from the navigator's state and reports how they are seen and used. The
 * routes decide which tabs appear and in what order, while the config table gives each its icons,
 * title and event name. The state of the profile dot goes both into the drawing and into the data
 * sent with the events. A press is handed to `pressTab` along with the current route, and then
 * tracked.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { Icon, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { pressTab } from './press-tab';
import { isTab, TAB_BAR_CONFIG } from './tab-bar-config';
import { NotificationBadge, TabContainer, TabItem } from './tab-bar-pieces';
import { useExplorePreload } from './use-explore-preload';
import { useProfileDot } from './use-profile-dot';

type TabBarProps = Pick<BottomTabBarProps, 'state' | 'navigation'>;

const eventNameOf = (name: string | undefined) =>
  isTab(name) ? TAB_BAR_CONFIG[name].eventName : undefined;

function TabBar({ state, navigation }: TabBarProps) {
  const { t } = useTranslation('code_cross');
  const dot = useProfileDot();
  useExplorePreload();

  // Undefined if the index points at no route; then no tab is drawn as selected.
  const current = state.routes[state.index]?.name;
  // `tabs` holds route names but `current_page` an event name: on Attendance they are
  // '["Attendance","Explore","Profile"]' and 'check_in'.
  const tracked = {
    tabs: JSON.stringify(state.routes.map(({ name }) => name).filter(isTab)),
    current_page: eventNameOf(current),
    feature: 'tab_bar',
    red_dot_indicator: dot,
  };

  useEffect(() => {
    trackEvent('PV_tab_bar', tracked);
  });

  return (
    <TabContainer>
      {state.routes.map(({ key, name }, position) => {
        // Skipped routes still count in `position`, so with a foreign route at 1 the test IDs run
        // TabItem0, TabItem2.
        if (!isTab(name)) return null;
        const { activeIcon, inactiveIcon, label, eventName } = TAB_BAR_CONFIG[name];
        const isCurrent = name === current;
        const hasDot = name === 'Profile' && dot.red_dot_notification;
        const title = t(label);
        const color = isCurrent ? 'primary' : 'deep';
        return (
          <TabItem
            key={key}
            testID={`TabItem${position}`}
            accessibilityLabel={
              hasDot ? t('tab_bar.accessibility.with_news', { tab: title }) : title
            }
            aria-selected={isCurrent}
            onPress={() => {
              pressTab({
                name,
                current,
                navigate: (tab, params) => navigation.navigate(tab, params),
              });
              // `tracked` is from the render that was pressed: going from Attendance to Explore
              // sends `current_page` 'check_in' and `label` 'explore'.
              trackEvent('tab_bar_clicked', { ...tracked, label: eventName });
            }}
          >
            {hasDot && <NotificationBadge />}
            <Icon
              as={isCurrent ? activeIcon : inactiveIcon}
              size="large"
              fill={color}
              aria-hidden
              title={`Icon${position}`}
              testID={`Icon${position}`}
            />
            <Text.Tiny color={color} aria-hidden testID={`Title${position}`}>
              {title}
            </Text.Tiny>
          </TabItem>
        );
      })}
    </TabContainer>
  );
}

export const MirelTabBar = withNivraRebrandV3Theme(TabBar);

export function SubscriberTabBar({ state, navigation }: BottomTabBarProps) {
  return <MirelTabBar state={state} navigation={navigation} />;
}
