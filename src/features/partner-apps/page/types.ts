import type { AppPageQuery } from './documents.generated';

export type AppPageRecord = NonNullable<AppPageQuery['appPage']>;

/** The plan that the member has looked at before. */
export interface ViewedPlan {
  id: string;
  title?: string | null;
  price?: string | number | null;
  freeTrialDays?: number | null;
}
