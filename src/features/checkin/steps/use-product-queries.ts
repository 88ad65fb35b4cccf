/*
 * Asks the server for a product's restrictions and peak hours. Both hooks build their options in
 * `useProductQueryOptions`, each with its own config flag, which decides whether the query runs
 * and reports a product without an ID.
 */
import { useEffect, useEffectEvent } from 'react';
import { errorReports } from '@/platform/error-reports';
import { useQuery } from '@/session/graphql';
import { useConfig } from '@/store/use-config';
import { useStepsParams } from '../state/context';
import {
  CheckInWalkInPeakHoursDocument,
  CheckInWalkInProductRestrictionsDocument,
} from './documents.generated';

/** Options of queries about the product, which only run before a check-in without booking. */
function useProductQueryOptions(queryName: string, isEnabled: boolean) {
  const requestParams = useStepsParams();
  const product = requestParams.partner?.product;
  // An attendance identifier means that a booking exists, so neither query runs then.
  const skip = !isEnabled || Boolean(requestParams.uniqueAttendanceIdentifier);
  const productId = product?.id ?? '';

  // An effect event reads the latest product and parameters without being a dependency, so a new
  // object in a later render doesn't send the report again.
  const report = useEffectEvent(() => {
    errorReports.captureException(new Error(`Product ID is required for ${queryName}`), {
      extra: { product, requestParams },
    });
  });
  useEffect(() => {
    if (!skip && !productId) report();
  }, [skip, productId]);

  // `network-only` doesn't answer from the cache, as restrictions and peak hours can change
  // between check-ins.
  return { skip, variables: { input: { productId } }, fetchPolicy: 'network-only' } as const;
}

export function useCheckInWalkInProductRestrictionsQuery() {
  const isEnabled = useConfig('enableNewProductRestrictionsFeatures');
  const options = useProductQueryOptions('CheckInWalkInProductRestrictionsQuery', isEnabled);
  const { data, loading } = useQuery(CheckInWalkInProductRestrictionsDocument, options);
  return { data: data?.checkInWalkInProductRestrictions, loading };
}

export function useCheckInWalkInPeakHoursQuery() {
  const isEnabled = useConfig('enableCheckInWalkInPeakHoursExperience');
  const options = useProductQueryOptions('CheckInWalkInPeakHoursQuery', isEnabled);
  const { data, loading } = useQuery(CheckInWalkInPeakHoursDocument, options);
  return { data: data?.checkInWalkInPeakHours, loading };
}
