import { errorReports } from '@/platform/error-reports';
import { useLazyQuery, useQuery } from '@/session/graphql';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { TRACES } from '@/shell/constants';
import { breadcrumbsOf } from '@/shell/reporting';
import { AttendanceCheckinWalkinDocument, UserCountryDocument } from './documents.generated';

export const noteWalkIn = breadcrumbsOf('check-in-walk-in');

export type NearbyPartners = ReturnType<typeof useAttendanceCheckinWalkin>;

export function useAttendanceCheckinWalkin() {
  const profile = useQuery(UserCountryDocument);
  const country = profile.data?.user?.country;
  const [run, { data, previousData, error, loading, refresh }] = useLazyQuery(
    AttendanceCheckinWalkinDocument,
    {
      fetchPolicy: 'network-only',
      context: { trace: TRACES.CHECKIN_WALKIN_QUERY },
    },
  );

  async function load({ latitude, longitude }: { latitude: number; longitude: number }) {
    const variables = { latitude, longitude, country: country ?? '' };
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
    answer: data?.attendanceCheckinWalkin,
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
