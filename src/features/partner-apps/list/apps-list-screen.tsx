/*
 * Draws the apps a member hasn't activated yet as rows, with a header above and the activated apps
 * in the footer, all inside one FlatList. A single query feeds the three parts; until it has data,
 * placeholder content of the same shape takes its place and the loading flag makes the parts draw
 * skeletons. The list's scroll offset reaches the header through scrollY. Presses on rows, buttons
 * and activated apps meet in open, which tracks them and goes on to the app's page.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFailedScreen } from '@/components/feedback';
import { useOnForeground, useWhen } from '@/components/hooks';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box, Divider } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { useQuery } from '@/session/graphql';
import { AccessInfoService } from '@/session/tokens';
import { useMinAppVersionCheck } from '@/session/version-gate';
import { OpenAppTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { useFailureContent } from '../use-failure-content';
import { AppsListDocument } from './documents.generated';
import { Footer } from './footer';
import { Header } from './header';
import { RESPONSE_WITH_ACTIVATED_APPS } from './placeholders';
import { Item } from './rows';
import {
  trackActivatedAppPress,
  trackError,
  trackListItemButtonPress,
  trackListItemPress,
  trackListScroll,
  trackView,
} from './tracking';

export const APPS_LIST_SCREEN_NAME = 'AppsList';
const origin = APPS_LIST_SCREEN_NAME;

const RowDivider = () => (
  <Box mh="medium" mv="large">
    <Divider />
  </Box>
);

/** The first screen for members whose employer offers only wellness apps. */
function AppsList({ navigation }: ScreenProps<'AppsList'>) {
  // Loads the texts of all its parts at once.
  useTranslation(['apps_list', 'code_cross', 'partner_apps']);
  const { bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const contentOf = useFailureContent();
  // The lazy initializer creates one Animated.Value for the life of the screen. A new one on each
  // render would cut the header off from the offsets that onScroll writes.
  const [scrollY] = useState(() => new Animated.Value(0));
  const [clientType] = useState(() => AccessInfoService.getClientType());
  const apps = useQuery(AppsListDocument);
  const { data, error, refetch } = apps;
  // True while there is no list to show, whether or not a request is running. As long as data is
  // held, a refetch on return to the foreground brings no skeletons back.
  const loading = !data?.appsList;
  // A query that ended without an error but also without appsList counts as failed too: no error,
  // appsList null and apps.loading false give true. During the first request apps.loading is true,
  // so the result is false and the skeletons stay.
  const failure = error ?? (loading && !apps.loading);
  const list = data?.appsList ?? RESPONSE_WITH_ACTIVATED_APPS;
  // A null list becomes an empty one, which makes hasRows false and so hides the list title in the
  // header and the divider in the footer.
  const rows = list.nonActivated ?? [];
  const mainCategory = rows[0]?.mainCategory;
  const commonTrackParams = { clientType, mainCategory };

  useMinAppVersionCheck({ mode: 'auto', origin });
  useOnForeground(() => refetch());
  useEffect(() => {
    if (isFocused) trackView({ clientType, mainCategory });
  }, [isFocused, clientType, mainCategory]);

  // The error in the breadcrumb can be empty, since a finished query without a list also gets
  // here.
  useWhen(failure, () => {
    trackError(commonTrackParams);
    errorReports.addBreadcrumb({ message: 'apps_list_error', level: 'warning', data: { error } });
  });
  useFailedScreen(failure, apps, (ways) => contentOf(error, ways));

  // The tracker is a parameter because the row, its button and an activated app each send a
  // different event. The origin passed along ends up in the view event of the app's page.
  function open(slug: string, track: typeof trackListItemPress) {
    track(commonTrackParams, { slug });
    navigation.navigate('AppPage', { slug, origin });
  }

  const hasRows = rows.length > 0;
  return (
    <Box flex={1} bg="white">
      <FlatList
        testID="apps-list"
        data={rows}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <Item
            app={item}
            loading={loading}
            onItemPress={() => open(item.slug, trackListItemPress)}
            onButtonPress={() => open(item.slug, trackListItemButtonPress)}
          />
        )}
        ItemSeparatorComponent={RowDivider}
        ListHeaderComponent={
          <Header
            commonTrackParams={commonTrackParams}
            isListTitleVisible={hasRows}
            isLoading={loading}
            origin={origin}
            scrollY={scrollY}
            title={list.title}
            tag={list.tag}
            listTitle={list.listTitle}
          />
        }
        ListFooterComponent={
          <Footer
            activatedAppsData={list.activated}
            commonTrackParams={commonTrackParams}
            isLoading={loading}
            isSectionDividerVisible={hasRows}
            listTitle={list.activatedAppsListTitle}
            onAppPress={(slug) => open(slug, trackActivatedAppPress)}
          />
        }
        bounces={false}
        removeClippedSubviews
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: 24 + bottom }}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
        onScrollEndDrag={() => trackListScroll(commonTrackParams)}
      />
      <OpenAppTraces screen={APPS_LIST_SCREEN_NAME} type="apps-exclusive-member" />
    </Box>
  );
}

export default withNivraRebrandV3Theme(AppsList);
