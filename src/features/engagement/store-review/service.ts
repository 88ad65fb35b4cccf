/*
 * Decides whether enough time has passed to ask for a review, stores the day of the last request,
 * and starts the native review. The caller has to store the day itself, since asking doesn't do
 * it.
 */
import { differenceInMonths } from 'date-fns/differenceInMonths';
import { InAppReviewModule } from '@/platform/store-review';
import currentConfig from '@/shell/config';
import { StorageKeysDictionary } from '@/shell/constants';
import { formatDay } from '@/shell/dates';
import { get, set } from '@/shell/storage';

const STORE_REVIEW_STORAGE_KEYS = {
  LAST_REQUEST_DATE: StorageKeysDictionary.STORE_REVIEW_LAST_REQUEST_DATE,
};

const StoreReviewRepository = {
  canRequestReview(lastDay: string, months: number) {
    const last = new Date(lastDay);
    // An unreadable date counts as no earlier request. Only full months count: 15 January to 13
    // July gives 5, so a period of 6 isn't over.
    return Number.isNaN(last.getTime()) || differenceInMonths(new Date(), last) >= months;
  },
  getLastRequestDate: () => get(STORE_REVIEW_STORAGE_KEYS.LAST_REQUEST_DATE),
  setLastRequestDate: () => set(STORE_REVIEW_STORAGE_KEYS.LAST_REQUEST_DATE, formatDay(new Date())),
};

const NativeInAppReview = {
  requestReview: () => InAppReviewModule.requestReview(!currentConfig.isProdEnvironment),
};

export const StoreReviewService = {
  canRequestReview(periodInMonths = 6) {
    const lastDay = StoreReviewRepository.getLastRequestDate();
    return !lastDay || StoreReviewRepository.canRequestReview(lastDay, periodInMonths);
  },
  // Being async, this turns a synchronous throw into a rejected promise.
  requestInAppReview: async (): Promise<string> => NativeInAppReview.requestReview(),
  setLastRequestDate: StoreReviewRepository.setLastRequestDate,
};
