/*
 * Asks the server, for members whose eligibility type is `ASSOCIATE`, whether the new entry point
 * is available, and writes the outcome to the family-member slice. Once loading has ended, a yes
 * sets the flag there and any other outcome clears the three dots. The caller gets the answer too,
 * or a default that says no.
 */
import { useEffect } from 'react';
import { useQuery } from '@/session/graphql';
import { useUser } from '@/session/user-provider';
import { useAppDispatch } from '@/store';
import { setVariables } from '../family-member-slice';
import {
  FamilyMemberNewEntryPointAvailabilityDocument,
  type FamilyMemberNewEntryPointAvailabilityQuery,
} from './documents.generated';

type Answer = FamilyMemberNewEntryPointAvailabilityQuery['familyMemberNewEntryPointAvailability'];
type Availability = Extract<
  Answer,
  { __typename: 'FamilyMemberNewEntryPointAvailabilityResponse' }
>;

const defaultState: Availability = {
  __typename: 'FamilyMemberNewEntryPointAvailabilityResponse',
  newEntryPointAvailable: false,
};

const noDots = { profile: false, settings: false, section: false };

/**
 * `undefined` and the union's other members fail on the type name, and a response without a
 * boolean flag fails on the second test.
 */
export function isFamilyMemberNewEntryPointAvailabilityResponse(
  value: Answer | undefined,
): value is Availability {
  return (
    value?.__typename === defaultState.__typename &&
    typeof value.newEntryPointAvailable === 'boolean'
  );
}

/**
 * Checks whether the member is offered the new way to manage family members. If not, the red dots
 * that lead there are removed. They stay until the answer arrives, because nothing would bring them
 * back.
 */
export function useCheckFamilyMemberNewEntryPointAvailability(): [Availability] {
  const dispatch = useAppDispatch();
  const { user } = useUser();
  const skip = user?.planInformation?.eligibilityType !== 'ASSOCIATE';
  const { data, error, loading } = useQuery(FamilyMemberNewEntryPointAvailabilityDocument, {
    skip,
  });

  // A failed request counts as "not available", even if some data came with it.
  const answer = error ? undefined : data?.familyMemberNewEntryPointAvailability;
  const isAvailable =
    isFamilyMemberNewEntryPointAvailabilityResponse(answer) && answer.newEntryPointAvailable;

  // It depends on the boolean and not on the answer object, so a new object with the same result
  // dispatches nothing.
  useEffect(() => {
    if (loading) return;
    dispatch(
      setVariables(
        isAvailable ? { newEntryPointAvailable: true } : { familyMemberDotNotification: noDots },
      ),
    );
  }, [dispatch, loading, isAvailable]);

  // `defaultState` is one shared constant, so its identity holds between renders.
  return [isAvailable && !loading ? answer : defaultState];
}
