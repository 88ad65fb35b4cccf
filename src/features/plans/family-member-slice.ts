import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/store';

/** The places at which a red dot for family members may show. */
export interface FamilyMemberDots {
  /** On the Profile tab. */
  profile: boolean;
  /** On the settings entry of the profile screen. */
  settings: boolean;
  /** On the family-member section of the settings. */
  section: boolean;
}

interface FamilyMemberState {
  shouldHiddenSuspendedFeedback: boolean;
  shouldShowAddFamilyMemberNotification: boolean;
  familyMemberDotNotification: FamilyMemberDots;
  newEntryPointAvailable: boolean;
}

/** Changes the given fields. The record of the dots must be complete. */
export const setVariables = createAction<Partial<FamilyMemberState>>('familyMember/setVariables');

export const fmShouldHiddenSuspendedFeedback = (state: RootState) =>
  state.familyMember.shouldHiddenSuspendedFeedback;
export const fmShouldShowAddFamilyMemberNotification = (state: RootState) =>
  state.familyMember.shouldShowAddFamilyMemberNotification;
export const fmShowFamilyMemberDot = (state: RootState) =>
  state.familyMember.familyMemberDotNotification;
export const fmNewEntryPointAvailable = (state: RootState) =>
  state.familyMember.newEntryPointAvailable;

const initialState: FamilyMemberState = {
  shouldHiddenSuspendedFeedback: false,
  shouldShowAddFamilyMemberNotification: false,
  familyMemberDotNotification: { profile: true, settings: true, section: true },
  newEntryPointAvailable: false,
};

export const familyMemberReducer = createReducer(initialState, (builder) => {
  builder.addCase(setVariables, (state, { payload }) => ({ ...state, ...payload }));
});
