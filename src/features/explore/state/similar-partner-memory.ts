/*
 * Remembers in device storage which partner the member opened last, when, and whether the survey
 * was answered. A press from a listed widget writes the record and copies the partner's id into
 * the explore variables; the expiry check takes a record that the caller has read before.
 */
import { differenceInDays } from 'date-fns/differenceInDays';
import { StorageKeysDictionary } from '@/shell/constants';
import { textOf } from '@/shell/helpers';
import { getRecord, remove, set } from '@/shell/storage';
import { store } from '@/store';
import { setVariables } from './variables';

const { SIMILAR_PARTNER } = StorageKeysDictionary;

/** The partner that the member opened last, for suggestions of similar ones. */
interface SimilarPartnerMemory {
  partnerId?: string;
  hasRespondedToSurvey: boolean;
  firstSeenAt?: string;
}

/**
 * Must be upper case, since the widget id is converted before the comparison.
 */
const VALID_WIDGETS = [
  'RECOMMENDED_FACILITIES',
  'FACILITY',
  'FACILITIES_RESULT',
  'FACILITY_ENTITY',
];

export function getSimilarPartnerStorage(): SimilarPartnerMemory | undefined {
  const record = getRecord(SIMILAR_PARTNER);
  // Fields are read one by one, so that stored data of another shape can't leak through; just a
  // literal true counts as answered.
  if (!record) return undefined;
  return {
    partnerId: textOf(record.partnerId),
    hasRespondedToSurvey: record.hasRespondedToSurvey === true,
    firstSeenAt: textOf(record.firstSeenAt),
  };
}

export const clearSimilarPartnerStorage = () => remove(SIMILAR_PARTNER);

export function setSimilarPartnerStorage(press: {
  partnerId?: string | null;
  widgetId?: string | null;
}) {
  const { partnerId, widgetId } = press;
  if (!partnerId || !widgetId || !VALID_WIDGETS.includes(widgetId.toUpperCase())) return;
  // Opening the same partner again keeps the survey answer and the first date, from which the age
  // is counted.
  if (getSimilarPartnerStorage()?.partnerId === partnerId) return;
  set(SIMILAR_PARTNER, {
    partnerId,
    hasRespondedToSurvey: false,
    firstSeenAt: new Date().toISOString(),
  });
  store.dispatch(setVariables({ lastVisitedPartnerID: partnerId }));
}

export function setSimilarHasRespondedToSurveyStorage() {
  set(SIMILAR_PARTNER, { ...getSimilarPartnerStorage(), hasRespondedToSurvey: true });
}

/** Whether the stored partner is too old. If so, it is deleted. */
export function handleExpireSimilarPartners(memory: {
  daysToExpire: number;
  storageSimilarPartners?: SimilarPartnerMemory;
}) {
  const firstSeenAt = Date.parse(memory.storageSimilarPartners?.firstSeenAt ?? '');
  // With no usable limit or date the answer is expired, but nothing is deleted.
  if (!memory.daysToExpire || Number.isNaN(firstSeenAt)) return true;
  if (differenceInDays(Date.now(), firstSeenAt) <= memory.daysToExpire) return false;
  clearSimilarPartnerStorage();
  return true;
}
