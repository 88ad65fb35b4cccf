import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { byFlow } from '@/session/graphql';
import { StorageKeysDictionary } from '@/shell/constants';
import { getRecord, set } from '@/shell/storage';
import { useConfig } from '@/store';
import { ERRORS, report } from '../errors';
import { consent } from '../permission/consent';
import { HealthDataDateRangeDocument, SaveHealthDataDocument } from './documents.generated';
import { filterValidSteps, getUpdatedStepsCount, type HealthData, loadHealthData } from './record';

const { PREVIOUS_HEALTH_DATA } = StorageKeysDictionary;

const HEALTH_DATA_DATE_RANGE_QUERY = byFlow(HealthDataDateRangeDocument);
const SAVE_HEALTH_DATA_MUTATION = byFlow(SaveHealthDataDocument);

const FLOW_NAMES = { app_opening: 'health_data_on_boot', challenge_page: 'health_data' };

type Flow = keyof typeof FLOW_NAMES;
type ReadSettings = Parameters<typeof loadHealthData>[0];

let uploads = 0;

/** The number of uploads since the app started, from all places. */
export const countUploads = () => uploads;

/** The three steps of an upload. They stop if the member who was asked is no longer signed in. */
function beginUpload(client: ApolloClient, flow: Flow, settings: ReadSettings) {
  const member = consent.givenBy();
  const isStillAllowed = () => member !== undefined && consent.givenBy() === member;

  return {
    /** Not cached, because the range ends with the current day. */
    async askRange() {
      const query = HEALTH_DATA_DATE_RANGE_QUERY(FLOW_NAMES[flow]);
      const { data } = await client.query({ query, fetchPolicy: 'no-cache' });
      return isStillAllowed() ? data?.healthDataDateRange : undefined;
    },

    isStillAllowed,

    /** If the member has withdrawn the access, they are asked once more, and then no longer. */
    async read({ startDate, endDate }: { startDate: string; endDate: string }) {
      // Another upload may have been refused in the meantime.
      if (!consent.isReady()) throw new Error(ERRORS.USER_DENIED_GOOGLE_ACCOUNT);
      return loadHealthData({ startDate, endDate, ...settings }).catch((error) => {
        if (error.message === ERRORS.USER_DENIED_GOOGLE_ACCOUNT) consent.setAllowed(false);
        throw error;
      });
    },

    /**
     * Sends the days that have changed. Resolves to false if there were none; rejects after a
     * failure, which it reports.
     */
    async send(read: HealthData): Promise<boolean> {
      const { healthDataToSave, healthDataToStoreLocally } = getUpdatedStepsCount(
        getRecord(PREVIOUS_HEALTH_DATA),
        { ...read, steps: filterValidSteps(read.steps) },
      );
      const { steps, source } = healthDataToSave;
      if (!steps.length || !isStillAllowed()) return false;
      try {
        const { data } = await client.mutate({
          mutation: SAVE_HEALTH_DATA_MUTATION(FLOW_NAMES[flow]),
          variables: { input: { ...healthDataToSave, flow } },
        });
        if (!data?.saveHealthData) throw new Error('The steps were not taken');
        uploads += 1;
        if (isStillAllowed()) set(PREVIOUS_HEALTH_DATA, healthDataToStoreLocally);
        return true;
      } catch (error) {
        report(ERRORS.SAVE_HEALTH_DATA, error, { stepsSize: steps.length, source });
        throw error;
      }
    },
  };
}

export function useUpload(flow: Flow) {
  const client = useApolloClient();
  const settings = {
    excludeManuallyAddedSteps: useConfig('excludeManuallyAddedSteps'),
    androidStepsFilterList: useConfig('androidStepsFilterList'),
    allowHealthDataMetadata: useConfig('healthDataMetadata'),
  };

  return () => beginUpload(client, flow, settings);
}

export type Upload = ReturnType<typeof beginUpload>;
