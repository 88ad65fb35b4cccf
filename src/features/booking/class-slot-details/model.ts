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

/** What every action on the screen may need to know of the class and the member's booking. */
export interface SlotFacts {
  slotId?: string;
  uniqueAttendanceIdentifier?: string;
  origin?: string;
  partnerName?: string;
  shareParams?: SlotDetails['shareParams'];
  /** Asks how things stand now, and shows it. */
  refresh: () => Promise<Answer<ClassSlotDetailsQueryQuery>>;
}

export interface Tracked {
  defaultTrackData: Fields;
}

const VARIANTS = ['success', 'informative', 'attention', 'neutral'] as const;

/** The feedback colour that the server names, in any letter case. */
export const toVariant = (name: string | null | undefined) =>
  VARIANTS.find((variant) => variant === name?.toLowerCase());
