/*
 * Finds a finished visit whose activities are still unknown and shows the card that asks about
 * them. The hook takes the first candidate that is not in `answered` and queries whether an answer
 * exists. If one does, its id joins `answered`, which brings up the next candidate. Submitting
 * also adds the id, after writing the answer into the Apollo cache. One skeleton covers the
 * loading of the texts, the card's code and the check itself.
 */
import { useApolloClient } from '@apollo/client/react';
import { type ComponentType, lazy, useEffect, useState } from 'react';
import { InaccessibleContainer } from '@/components/accessibility';
import { JOURNEYS, OWNERS, WhatCanBeDrawn } from '@/components/error-boundary';
import { Box } from '@/design-system/kit';
import { errorReports } from '@/platform/error-reports';
import { useQuery } from '@/session/graphql';
import { TextsSuspense } from '@/shell/i18n';
import { useFeedbackSnackbarContext } from '../../feedback-snackbar/feedback-snackbar';
import { LastAttendanceDocument } from '../documents.generated';
import { SelectActivitiesLoading } from './frame';
import type { SelectActivitiesProps } from './select-activities';
import { type AskedVisit, type BookingEntry, visitToAskAbout } from './visit-to-ask-about';

/**
 * Apart from this import just the type of the props is used, so the card's code loads when it is
 * first rendered.
 */
const SelectActivities = lazy<ComponentType<SelectActivitiesProps>>(
  () => import('./select-activities'),
);

interface ContainerProps {
  data?: { attendanceCheckinBooking?: readonly (BookingEntry | null)[] | null } | null;
  source: string;
}

/**
 * Both the query and the cache write build their variables here. They must be equal, or the
 * written answer is not found by the next query. The fallbacks satisfy the types while there is no
 * visit, when `skip` holds the query back.
 */
const inputOf = (visit: AskedVisit | undefined) => ({
  partnerId: visit?.partnerId ?? '',
  source: 'CHECKIN_TAB',
  transactionalId: visit?.transactionalId ?? '',
});

/** Writes the answer into the cache, so that the next check of this visit needs no request. */
function rememberAnswer({ cache }: ReturnType<typeof useApolloClient>, visit: AskedVisit) {
  const input = inputOf(visit);
  // Partner "p1" and visit "t9" give "p1-t9", so answers to different visits stay separate objects
  // in the cache.
  const id = `${visit.partnerId}-${visit.transactionalId}`;
  try {
    cache.writeQuery({
      query: LastAttendanceDocument,
      variables: { input },
      data: { lastAttendance: { __typename: 'LastAttendanceResponse', id, ...input } },
    });
    return true;
  } catch (error) {
    // A failed write is reported and not thrown, so `onSubmit` can still move on to the next
    // visit.
    errorReports.captureException(error);
    return false;
  }
}

/** Finds the first visit without an answer, by checking one visit after the other. */
function useDisplayAttendanceActivityCollection(attendancesData: ContainerProps['data']) {
  const client = useApolloClient();
  const { openSuccess, openError } = useFeedbackSnackbarContext();
  // Lives as long as the component. After a new mount the list is empty and the visits are checked
  // again, from the cache where possible.
  const [answered, setAnswered] = useState<string[]>([]);
  const visit = visitToAskAbout(attendancesData?.attendanceCheckinBooking ?? [], answered);

  const { data, loading, error } = useQuery(LastAttendanceDocument, {
    variables: { input: inputOf(visit) },
    fetchPolicy: 'cache-first',
    skip: !visit,
  });
  const answeredId = data?.lastAttendance?.transactionalId;
  // With visits t1 and t2, an answer for t1 makes `answered` ["t1"], the visit becomes t2 and the
  // query runs with new variables. The loop ends at a visit without an answer or when no visit is
  // left.
  useEffect(() => {
    if (answeredId) setAnswered((ids) => [...ids, answeredId]);
  }, [answeredId]);

  // An error hides the card, because it is then unknown whether the visit has an answer. The
  // loading flag includes `answeredId` to cover the render between the response and the effect, in
  // which the answered visit is still the current one.
  return {
    visit: error ? undefined : visit,
    isLoadingModule: loading || Boolean(answeredId),
    // The visit counts as answered even if the cache write fails; just the success message is left
    // out then.
    onSubmit: (told: AskedVisit) => {
      if (rememberAnswer(client, told)) openSuccess?.();
      setAnswered((ids) => [...ids, told.transactionalId]);
    },
    onSubmitError: () => openError?.(),
  };
}

function Container({ data, source }: ContainerProps) {
  const { visit, isLoadingModule, ...outcomes } = useDisplayAttendanceActivityCollection(data);
  if (!visit) return null;

  // The key mounts a new card for each visit, so a selection made for one visit cannot carry over
  // to the next.
  return (
    <InaccessibleContainer>
      <Box ph="xlarge" pb="small">
        <TextsSuspense fallback={<SelectActivitiesLoading />}>
          {isLoadingModule ? (
            <SelectActivitiesLoading />
          ) : (
            <SelectActivities
              key={visit.transactionalId}
              visit={visit}
              source={source}
              {...outcomes}
            />
          )}
        </TextsSuspense>
      </Box>
    </InaccessibleContainer>
  );
}

const owner = { teamOwner: OWNERS.PartnerContent, journey: JOURNEYS.ActivityCollection };

export const SelectActivitiesContainer = (props: ContainerProps) => (
  <WhatCanBeDrawn data={props.data} owner={owner}>
    <Container {...props} />
  </WhatCanBeDrawn>
);
