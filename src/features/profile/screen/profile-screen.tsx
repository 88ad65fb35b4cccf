/*
 * Loads the profile and draws one of three states: an alert after an error, a spinner while
 * loading, or the list of sections under the header. The error is checked first, then loading, so
 * data is drawn only when neither applies. Two small components tie a new request to the state in
 * which they are mounted, one to the alert and the other to the list. Sections without data are
 * dropped before the list sees them.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Spinner } from '@/components/animations';
import {
  getErrorCause,
  NetworkOrUnknownErrorAlert,
  WhatCanBeDrawn,
} from '@/components/error-boundary';
import { useAnnouncement, useAutoRefresh, useOnRefocus, useWhen } from '@/components/hooks';
import { DIMENS } from '@/components/style-constants';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box, waiting } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { FlashList } from '@/platform/flash-list';
import { loadNamespaces, useTranslation } from '@/shell/i18n';
import { ProfileSectionTraces, useProfileTrace } from '../traces';
import { ProfileBar, ProfileHeader } from './profile-header';
import { ProfileSections } from './profile-sections';
import { type Section, useProfileQuery } from './use-profile-query';

const NAMESPACES = [
  'profile',
  'family_member',
  'badge_info',
  'challenge_info',
  'challenge',
] as const;

/**
 * Uses the same list as the screen's useTranslation, so a namespace added there is also loaded
 * ahead.
 */
export const prepare = () => loadNamespaces(NAMESPACES);

/** Loads the profile again when the member returns to it after a failure. */
function Failure({ error, refetch, refresh }: ReturnType<typeof useProfileQuery>) {
  useOnRefocus(refetch);
  // The arrow around refetch drops whatever the alert passes to onRefresh; refetch would take a
  // first argument as new query variables.
  return (
    <NetworkOrUnknownErrorAlert
      errorCause={getErrorCause(error)}
      onRefresh={() => refetch()}
      refresh={refresh}
    />
  );
}

/**
 * Loads the profile again on each visit. Mounted with the list, so that it doesn't run before the
 * first answer.
 */
function Initiator({ refetch }: { refetch: () => unknown }) {
  useWhen(useIsFocused(), refetch);
  return null;
}

function LoadingCircle() {
  return (
    <Box flex={1} alignItems="center" justifyContent="center" {...waiting()}>
      <Box testID="loading_circle">
        <Spinner size={DIMENS.icons.base} />
      </Box>
    </Box>
  );
}

/**
 * Serves as the key of a row and as its recycling type. As a key it relies on each section type
 * appearing at most once in the answer.
 */
const typeOf = ({ __typename }: Section) => __typename;

function PerformanceProfile({ route }: ScreenProps<'Profile'>) {
  const { t } = useTranslation(NAMESPACES);
  const query = useProfileQuery();
  const { data, error, loading, called, refetch } = query;
  useAutoRefresh(query);
  useProfileTrace({ trace: ProfileSectionTraces.PROFILE, loading, called });

  useAnnouncement(t('accessibility.title_screen'));

  // Depends on the error, so renders that keep the same error object don't report it again.
  useEffect(() => {
    if (error) errorReports.captureException(error);
  }, [error]);

  // Without route params the origin is undefined, which counts as not coming from the tab bar, and
  // the logo is hidden.
  const showsLogo = route.params?.origin === 'tab_bar';
  const profile = data?.profilePerformance;
  // Filtering comes before the list numbers its rows, so positions have no gaps: if the first of
  // three sections has no data, the second gets index 0.
  const sections = profile?.sections?.filter(({ sectionData }) => sectionData);

  // Data that came along with an error isn't drawn. The bar is used alone here, as there is no
  // header to show below it.
  if (error) {
    return (
      <Box flex={1} bg="white">
        <ProfileBar showsLogo={showsLogo} />
        <Failure {...query} />
      </Box>
    );
  }

  // Looks at loading alone: the spinner shows even if data is already present. The list, and with
  // it the Initiator, isn't mounted until loading is over.
  if (loading) {
    return (
      <Box flex={1} bg="white">
        <ProfileHeader showsLogo={showsLogo} />
        <LoadingCircle />
      </Box>
    );
  }

  return (
    <Box flex={1} bg="white" testID="profile-screen">
      <Initiator refetch={refetch} />
      <FlashList
        testID="profile-sections"
        data={sections}
        keyExtractor={typeOf}
        getItemType={typeOf}
        renderItem={({ item, index }) => (
          <WhatCanBeDrawn data={item}>
            <ProfileSections item={item} index={index} />
          </WhatCanBeDrawn>
        )}
        ListHeaderComponent={<ProfileHeader header={profile?.header} showsLogo={showsLogo} />}
        contentContainerStyle={styles.content}
      />
    </Box>
  );
}

/**
 * The wrapper encloses the whole screen, so the alert and the spinner get the theme as well as the
 * list.
 */
export default withNivraRebrandV3Theme(PerformanceProfile);

const styles = StyleSheet.create({ content: { paddingBottom: 24 } });
