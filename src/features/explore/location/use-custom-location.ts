import { useAppDispatch, useAppSelector } from '@/store';
import {
  type CustomLocation,
  clearCustomLocation,
  getExploreCustomLocation,
  setCustomLocation,
} from '../state/small-slices';

/** The place that the member chose to search around, in place of where the phone is. */
export function useExploreCustomLocation() {
  const dispatch = useAppDispatch();
  return {
    customLocation: useAppSelector(getExploreCustomLocation),
    updateCustomLocation: (location: CustomLocation) => dispatch(setCustomLocation(location)),
    resetCustomLocation: () => dispatch(clearCustomLocation()),
  };
}
