import { useAppDispatch, useAppSelector } from '@/store';
import {
  type CustomLocation,
  clearCustomLocation,
  getExploreCustomLocation,
  setCustomLocation,
} from '../state/small-slices';

/** The place that the member has chosen to search around, instead of the phone's position. */
export function useExploreCustomLocation() {
  const dispatch = useAppDispatch();
  return {
    customLocation: useAppSelector(getExploreCustomLocation),
    updateCustomLocation: (location: CustomLocation) => dispatch(setCustomLocation(location)),
    resetCustomLocation: () => dispatch(clearCustomLocation()),
  };
}
