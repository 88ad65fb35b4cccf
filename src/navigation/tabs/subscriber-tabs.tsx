/*
 * Draws the bottom tabs and chooses the one to open first. A screen named in the navigation
 * context wins if findTab knows it; otherwise useDefaultTab decides between Explore and
 * Attendance. That choice is kept in state, so later changes of the settings or the context do not
 * alter it. The tab bar and the style of hidden tabs both follow the navigation state.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useState } from 'react';
import { MirelNavigationContext } from '@/components/stack';
import { FamilyMemberNotificationProvider } from '@/features/plans';
import { Inert } from '@/platform/inert';
import { AlwaysPressable } from '@/platform/press-guard';
import { hiddenTabStyle } from '@/platform/screen-transition';
import { AccessInfoService } from '@/session/tokens';
import { useMinAppVersionCheck } from '@/session/version-gate';
import { TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useConfig } from '@/store';
import type { RouteParams } from '../routes';
import { entries, screensIn } from '../screens';
import { isUserInactive } from './is-user-inactive';
import { SubscriberTabBar } from './tab-bar';
import { findTab, isTab, type TabName } from './tab-bar-config';

const Tab = createBottomTabNavigator<Pick<RouteParams, TabName>>();

/**
 * Built once at module load, so the components keep their identity. Framing them again on each
 * render could make React take them for new ones and mount the tabs afresh.
 */
const screens = screensIn('tabs', entries);

/** Members who have not checked in for a while start on Explore, if the settings say so. */
function useDefaultTab(): TabName {
  const startsOnExplore = useConfig('enableExploreAsInitialPage');
  const exploreInactiveDays = useConfig('exploreInactiveDays');
  // The initializer form keeps this to the first render, which matters because isUserInactive also
  // sends a tracking event for an inactive member. It runs even when the setting is off or the
  // context names a tab.
  const [isInactive] = useState(() =>
    isUserInactive({
      lastCheckInDate: AccessInfoService.getLastCheckInDate(),
      exploreInactiveDays,
    }),
  );
  return isInactive && startsOnExplore ? 'Explore' : 'Attendance';
}

/** The tab bar is part of no screen, so it has to be disabled itself when a screen covers the tabs. */
function TabBarFrame({ children }: { children: ReactNode }) {
  return <Inert when={!useIsFocused()}>{children}</Inert>;
}

/** The tabs of a member with a plan. */
export function SubscriberBottomTabNavigator() {
  const { initialRoute } = useContext(MirelNavigationContext);
  const defaultTab = useDefaultTab();
  const [firstTab] = useState(findTab(initialRoute?.screen) ?? defaultTab);

  useEffect(() => {
    // These traces are meant for a start on Attendance. Since firstTab stays the same, coming to
    // that tab later from another one does not start them.
    if (firstTab !== 'Attendance') return;
    PerformanceTraces.startTracing(TRACES.SHOW_PARTNERS);
    PerformanceTraces.startTracing(TRACES.SHOW_BOOKINGS);
  }, [firstTab]);

  useMinAppVersionCheck({ mode: 'auto', origin: 'SubscriberHome' });

  return (
    <FamilyMemberNotificationProvider targetRoute={initialRoute}>
      <Tab.Navigator
        tabBar={(props) => (
          <TabBarFrame>
            <AlwaysPressable>
              <SubscriberTabBar {...props} />
            </AlwaysPressable>
          </TabBarFrame>
        )}
        screenOptions={({ route, navigation }) => {
          // The index points at the tab on show, and a route with a different key is hidden. With
          // index 1, for example, routes[0] gets the hidden style and routes[1] gets none.
          const { routes, index } = navigation.getState();
          const isHidden = routes[index]?.key !== route.key;
          return { headerShown: false, sceneStyle: isHidden && hiddenTabStyle };
        }}
        initialRouteName={firstTab}
      >
        {screens.map(
          ({ name, component }) =>
            isTab(name) && (
              <Tab.Screen
                key={name}
                name={name}
                component={component}
                initialParams={name === 'Explore' ? initialRoute?.params : undefined}
              />
            ),
        )}
      </Tab.Navigator>
    </FamilyMemberNotificationProvider>
  );
}
