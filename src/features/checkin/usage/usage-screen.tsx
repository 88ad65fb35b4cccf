import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useFailureScreen } from '@/components/feedback';
import { NavigationHeader } from '@/components/headers';
import { useAutoRefresh } from '@/components/hooks';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { LoadingAnimation } from '@/design-system/assets';
import { Box, Divider, List, waiting } from '@/design-system/kit';
import { useFrontdoorCustomError } from '@/features/partner';
import type { ScreenProps } from '@/navigation/routes';
import { os } from '@/platform/os';
import { useLazyQuery } from '@/session/graphql';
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
  const showFailure = useFailureScreen();
  const isFocused = useIsFocused();

  function onNavigationPress() {
    if (origin === 'partner_page') {
      return navigation.pop(2);
    }
    if (origin === 'Explore') return openExplore({ origin: 'checkin_usage', plan });
    const { name } = toDestination(origin) ?? { name: 'Attendance' };
    NavigationService.getRef()?.navigate<string>(name, undefined, { merge: true, pop: true });
  }

  const fail = (error: unknown) =>
    showFailure(({ close }) => {
      // Closing the failure is enough to try again, because the screen loads its data whenever it
      // is in front.
      const handlers = { onButtonPress: () => close(), onClose: () => close(onNavigationPress) };
      return getCustomError({
        error,
        customError: handlers,
        networkError: handlers,
        unknownError: handlers,
      });
    });

  const [load, usage] = useLazyQuery(CheckInUsageDocument, {
    fetchPolicy: 'no-cache',
    onError: fail,
    onCompleted({ usages }) {
      if (usages?.__typename === 'UsagesError') fail(usages);
    },
  });
  useAutoRefresh(usage);
  useEffect(() => {
    if (isFocused) void load();
  }, [isFocused, load]);

  const { data, loading } = usage;
  const groups = data?.usages?.__typename === 'Usages' ? data.usages.restrictionGroup : undefined;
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
