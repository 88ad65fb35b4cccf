/*
 * Shows the restriction groups returned by one usage query as a list, with a spinner before they
 * arrive and a failure screen when they don't. The query result is shared: the refresh hook takes
 * it whole, while `groups` and `failure` are derived from it and decide what is drawn. The header
 * button leaves along a path chosen by the `origin` route param, which defaults to Attendance.
 */
import { StyleSheet } from 'react-native';
import { useFailedScreen, useFrontdoorCustomError } from '@/components/feedback';
import { NavigationHeader } from '@/components/headers';
import { useAutoRefresh, useOnRefocus } from '@/components/hooks';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { LoadingAnimation } from '@/design-system/assets';
import { Box, Divider, List, waiting } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { os } from '@/platform/os';
import { useQuery } from '@/session/graphql';
import { useTranslation } from '@/shell/i18n';
import { NavigationService, openExplore, toDestination } from '@/shell/navigation-service';
import { CheckInUsageDocument } from './documents.generated';
import { RestrictionGroupItem } from './restriction-group-item';

const Separator = () => <Divider mh="medium" mt="large" mb="xlarge" />;

/** Shows how many visits of each kind the plan allows, and how many are used. */
function CheckInUsage({ route, navigation }: ScreenProps<'CheckInUsage'>) {
  const { origin = 'Attendance', plan } = route.params ?? {};
  const { t } = useTranslation('product_restrictions');
  const { getCustomError } = useFrontdoorCustomError('product_restrictions');

  // A visit from the partner page goes back two screens, and one from Explore hands the plan back.
  // Other origins are looked up with `toDestination`, falling back to Attendance when it finds
  // nothing.
  function onNavigationPress() {
    if (origin === 'partner_page') {
      return navigation.pop(2);
    }
    if (origin === 'Explore') return openExplore({ origin: 'checkin_usage', plan });
    const { name } = toDestination(origin) ?? { name: 'Attendance' };
    NavigationService.getRef()?.navigate<string>(name, undefined, { merge: true, pop: true });
  }

  // `no-cache` neither reads nor writes the client cache, so each visit to the screen asks the
  // server. `notifyOnNetworkStatusChange` makes `loading` true again during a refetch, which also
  // turns `failure` off while a retry runs.
  const usage = useQuery(CheckInUsageDocument, {
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  useAutoRefresh(usage);
  const { data, loading, error, refetch } = usage;
  const answer = data?.usages;
  const groups = answer?.__typename === 'Usages' ? answer.restrictionGroup : undefined;
  // False while loading or when groups arrived without an error. Otherwise it is the error, then
  // an answer that isn't `Usages`, then plain `true` when there was no answer, so a missing answer
  // also counts as failed.
  const failure = !loading && (error ?? (!groups && (answer ?? true)));
  useOnRefocus(() => !failure && refetch());
  useFailedScreen(failure, usage, ({ controls }) =>
    getCustomError({
      error: failure,
      customError: controls,
      networkError: controls,
      unknownError: controls,
    }),
  );

  // On Android the list is announced as one element with the number of groups. Elsewhere this is
  // `false`, and spreading it adds no props.
  const asOneElement = os === 'android' && {
    accessible: true,
    accessibilityLabel: t('accessibility.usage_restrictions.list', { total: groups?.length }),
    role: 'list' as const,
  };

  return (
    <SafeAreaView insets={{ bottom: true }} testID="check-in-usage">
      <NavigationHeader
        background="white"
        title={t('usage_restrictions.screen_title')}
        onPress={onNavigationPress}
      />
      {loading && !groups && (
        <Box flex={1} alignItems="center" justifyContent="center" {...waiting()}>
          <LoadingAnimation size={48} />
        </Box>
      )}
      {groups && (
        <List
          {...asOneElement}
          data={groups}
          keyExtractor={({ type }) => type}
          renderItem={({ item, index }) => (
            <RestrictionGroupItem group={item} index={index + 1} count={groups.length} />
          )}
          ItemSeparatorComponent={Separator}
          contentContainerStyle={styles.list}
          bounces={false}
          removeClippedSubviews
          showsVerticalScrollIndicator={false}
        />
      )}
    </SafeAreaView>
  );
}

export default withNivraRebrandV3Theme(CheckInUsage);

const styles = StyleSheet.create({ list: { paddingVertical: 24 } });
