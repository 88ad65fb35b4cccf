import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/store';

const REMEMBERED_FACILITIES = 3;
const noFacilities: { facilityIds: string[] } = { facilityIds: [] };

export const lastVisitedFacilitiesSlice = createSlice({
  name: 'lastVisitedFacilities',
  initialState: noFacilities,
  reducers: {
    addLastVisitedFacilityId: ({ facilityIds }, { payload }: PayloadAction<string>) => ({
      facilityIds: [...new Set([payload, ...facilityIds])].slice(0, REMEMBERED_FACILITIES),
    }),
  },
});

export const { addLastVisitedFacilityId } = lastVisitedFacilitiesSlice.actions;
export const getLastVisitedFacilityIds = (state: RootState) =>
  state.lastVisitedFacilities.facilityIds;
