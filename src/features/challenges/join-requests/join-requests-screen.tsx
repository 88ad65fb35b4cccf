/*
 * Shows the requests to join one challenge and lets them be approved or declined.
 * `useJoinRequestsList` holds the rows and the outcomes, while each `RequestItem` sends its own
 * decision and reports back through `onDecided` or `onFailed`, after which the hook changes what
 * the list shows. The outer component adds the header and the page-view event, and ties the list's
 * state to one route target.
 */
import { useEffect } from 'react';
import { FlatList } from 'react-native';
import { asChallengeScreen } from '@/components/challenge';
import { useScreenTrace } from '@/components/hooks';
import { SafeAreaView } from '@/components/wrappers';
import { Box, Divider, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { EmptyState } from '../shared/empty-state';
import { Header, LoadingIndicator } from '../shared/pieces';
import { JOIN_REQUESTS_TRACING } from '../traces';
import { RequestItem, requestsEventParams } from './request-item';
import { useJoinRequestsList } from './use-join-requests-list';

function Requests({ params }: Pick<ScreenProps<'ChallengeJoinRequests'>['route'], 'params'>) {
  const { t } = useTranslation('challenge');
  const onLayout = useScreenTrace(JOIN_REQUESTS_TRACING.CHALLENGE_JOIN_REQUESTS_SCREEN);
  const { requests, outcomes, loading, loadMore, onDecided, onFailed } =
    useJoinRequestsList(params);
  const text = (key: string) => t(`challenge_page.manage_requests.${key}`);

  // Until a page is held, `requests` is undefined and this test fails, so the list below renders,
  // with its loading footer during a load. Only a held page without rows gives the empty state.
  if (requests?.length === 0) {
    return (
      <EmptyState
        testID="joinRequestsEmptyState"
        onLayout={onLayout}
        title={text('empty_state.title')}
        description={text('empty_state.description')}
      />
    );
  }
  // The outcomes are kept apart from `data`, so `extraData` tells FlatList that the rows depend on
  // them too. The header text takes `onLayout` just as the empty state does, so the screen trace
  // gets its layout signal in both cases.
  return (
    <FlatList
      testID="challengeJoinRequestsList"
      data={requests}
      extraData={outcomes}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <Box ph="medium">
          {index > 0 && <Divider />}
          <RequestItem
            item={item}
            outcome={outcomes[item.id]}
            onStatusChange={(outcome) => onDecided(item.id, outcome)}
            onFailed={onFailed}
          />
        </Box>
      )}
      ListHeaderComponent={
        <Text.Body2 color="text.secondary" m="medium" mb="xxsmall" onLayout={onLayout}>
          {text('description')}
        </Text.Body2>
      }
      ListFooterComponent={loading ? <LoadingIndicator /> : null}
      onEndReachedThreshold={0.5}
      onEndReached={loadMore}
    />
  );
}

function ChallengeJoinRequests({ route, navigation }: ScreenProps<'ChallengeJoinRequests'>) {
  const { challengeId, deeplink = false } = route.params;
  const { t } = useTranslation('challenge');

  useEffect(() => {
    trackEvent('PV_challenge_join_requests', {
      ...requestsEventParams,
      challenge_id: challengeId,
      deeplink,
    });
  }, [challengeId, deeplink]);

  // The hook takes the route's first page only as initial state. The key therefore remounts
  // `Requests` when the challenge or the deeplink flag changes; otherwise the rows and outcomes of
  // the previous challenge would stay.
  return (
    <SafeAreaView insets={{ bottom: true }}>
      <Header
        title={t('challenge_page.manage_requests.title')}
        onPress={() =>
          deeplink ? navigation.navigate('ChallengePage', { challengeId }) : navigation.goBack()
        }
      />
      <Box height="xsmall" bg="clearNew" />
      <Requests key={`${challengeId}/${deeplink}`} params={route.params} />
    </SafeAreaView>
  );
}

export default asChallengeScreen(ChallengeJoinRequests);
