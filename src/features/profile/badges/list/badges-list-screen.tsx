import { useIsFocused } from '@react-navigation/native';
import { NavigationHeader } from '@/components/headers';
import { useScreenTrace, useWhen } from '@/components/hooks';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { FlashList } from '@/platform/flash-list';
import { useQuery } from '@/session/graphql';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { BADGES_LIST_TRACES } from '../../traces';
import { usePageView } from '../../tracking';
import { BadgesListDocument } from '../documents.generated';
import { type Badge, openBadge } from '../shared';
import { useBadgesFailure } from '../use-badges-failure';
import { BadgeItem, ComingSoon, GRID_INSETS, LoadingSkeleton, NUMBER_OF_COLUMNS } from './pieces';

const TRACE = BADGES_LIST_TRACES.BADGES_LIST_SCREEN;

const eventParams = {
  journey: 'badges',
  step: 'badges_list',
  feature: 'badges',
  screen: 'badges_list',
  label: 'badges',
};
const pageview = { name: 'PV_badges_list', params: eventParams };

function onPressBadge(badge: Badge) {
  trackEvent('badge_item_selected', eventParams);
  openBadge(badge);
}

function BadgesList({ navigation }: ScreenProps<'BadgesList'>) {
  const { t } = useTranslation(['badges', 'badge_info']);
  const isFooterConditional = useConfig('enableConditionalBadgesComingSoon');
  const threshold = useConfig('badgesComingSoonSettings')?.max_badges_size;
  const list = useQuery(BadgesListDocument, { notifyOnNetworkStatusChange: true });
  const { data, loading, error, refetch } = list;
  const result = data?.badgesList;
  const badges = result?.__typename === 'BadgesListSuccess' ? result.badges : undefined;
  const isRefused = !loading && !badges;

  const onLayout = useScreenTrace(TRACE);
  useWhen(useIsFocused(), refetch);
  usePageView(badges && pageview);
  useBadgesFailure(TRACE, error ? 'onError' : isRefused ? 'badgesListFail' : undefined, list);

  if (error || isRefused) return null;
  if (!badges) return <LoadingSkeleton />;

  function onPressBack() {
    trackEvent('back_button', eventParams);
    navigation.goBack();
  }

  const holdsMany = isFooterConditional && threshold && badges.length > threshold;
  return (
    <SafeAreaView insets={{ bottom: true }} backgroundColor="white">
      <NavigationHeader background="white" title={t('badge_list.title')} onPress={onPressBack} />
      <Box flex={1} onLayout={onLayout}>
        <FlashList
          testID="badges-list"
          data={badges}
          numColumns={NUMBER_OF_COLUMNS}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <BadgeItem item={item} onPress={onPressBadge} />}
          ListFooterComponent={holdsMany ? null : ComingSoon}
          contentContainerStyle={GRID_INSETS}
        />
      </Box>
    </SafeAreaView>
  );
}

export default withNivraRebrandV3Theme(BadgesList);
