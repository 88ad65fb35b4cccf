import type { Answer } from '@/session/graphql';
import type { Fields } from '../server-records';
import type {
  ConfirmBookingFieldsFragment,
  SlotActionFragment,
} from './actions/documents.generated';
import type {
  ClassSlotDetailsFieldsFragment,
  ClassSlotDetailsQueryQuery,
} from './documents.generated';

export type SlotDetails = ClassSlotDetailsFieldsFragment;

export type SlotAction = SlotActionFragment | ConfirmBookingFieldsFragment;

export type ActionOf<Kind extends string> = Extract<
  SlotActionFragment,
  { __typename: `ClassSlotDetailsAction${Kind}` }
>;

/** Facts of the class and the booking that the screen's actions use. */
export interface SlotFacts {
  slotId?: string;
  uniqueAttendanceIdentifier?: string;
  origin?: string;
  partnerId?: string | null;
  partnerName?: string;
  shareParams?: SlotDetails['shareParams'];
  /** Loads the class again and shows the answer. */
  refresh: () => Promise<Answer<ClassSlotDetailsQueryQuery>>;
}

export interface Tracked {
  defaultTrackData: Fields;
}

const VARIANTS = ['success', 'informative', 'attention', 'neutral'] as const;

/** The feedback colour of this name, in upper or lower case. */
export const toVariant = (name: string | null | undefined) =>
  VARIANTS.find((variant) => variant === name?.toLowerCase());
