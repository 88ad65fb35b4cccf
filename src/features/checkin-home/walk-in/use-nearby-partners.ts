import { errorReports } from '@/platform/error-reports';
import { useLazyQuery, useQuery } from '@/session/graphql';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { TRACES } from '@/shell/constants';
import { breadcrumbsOf } from '@/shell/reporting';
import {
  AttendanceCheckinWalkinDocument,
  type NearbyPartnerFragment,
  UserCountryDocument,
} from './documents.generated';

export const noteWalkIn = breadcrumbsOf('check-in-walk-in');

const NOBODY: readonly NearbyPartnerFragment[] = [];

export type NearbyPartners = ReturnType<typeof useAttendanceCheckinWalkin>;

export function useAttendanceCheckinWalkin() {
  const profile = useQuery(UserCountryDocument);
  // Undefined until the profile has come. The list is also there for members without a country.
  const country = profile.data && (profile.data.user?.country ?? '');
  const [run, { data, previousData, error, loading, refresh }] = useLazyQuery(
    AttendanceCheckinWalkinDocument,
    {
      fetchPolicy: 'network-only',
      context: { trace: TRACES.CHECKIN_WALKIN_QUERY },
    },
  );

  async function load({ latitude, longitude }: { latitude: number; longitude: number }) {
    const variables = { latitude, longitude, country };
    noteWalkIn('Trying to get partners nearby', variables);
    const { error } = await run({ variables });
    if (!error) return;
    if (!isNetworkErrorOrTimeout(error)) errorReports.captureException(error);
    else noteWalkIn('Network Error on attendanceCheckinWalkin', { error });
  }

  // The list needs the profile's country, so it fails when the profile does.
  const failure = error ?? (data ? undefined : profile.error);
  return {
    country,
    /** Undefined before there is an answer. */
    partners: data && (data.attendanceCheckinWalkin?.partners ?? NOBODY),
    emptyList: data?.attendanceCheckinWalkin?.feedbackAttendanceCheckinWalkin,
    hasAnswered: Boolean(data ?? previousData),
    error: failure,
    loading,
    isSettled: Boolean(data || failure),
    load,
    retryCountry: () => profile.error && profile.refetch(),
    /** Requests what has failed again, while its message stays. */
    refresh: () => (profile.data ? refresh() : profile.refresh()),
  };
}
