import { StorageKeysDictionary } from '@/shell/constants';
import { set, useStorage } from '@/shell/storage';
import { store, useAppSelector } from '@/store';
import { type FamilyMemberDots, fmShowFamilyMemberDot, setVariables } from '../family-member-slice';

type Place = keyof FamilyMemberDots;

/** Stored marks for dots that were followed; the store's own state ends with the app. */
const seenMarks = {
  profile: StorageKeysDictionary.FM_DOT_NOTIFICATION_PROFILE,
  settings: StorageKeysDictionary.FM_DOT_NOTIFICATION_SETTINGS,
  section: StorageKeysDictionary.FM_DOT_NOTIFICATION_SECTION,
} satisfies Record<Place, string>;

/** Whether a red dot shows at this place on the way to the family members. */
export function useFamilyMemberDot(place: Place): boolean {
  const dots = useAppSelector(fmShowFamilyMemberDot);
  const [seen] = useStorage(seenMarks[place]);
  return dots[place] && seen !== 'true';
}

/** Removes a dot for good after the member has followed it. */
export function markFamilyMemberDotSeen(place: Place): void {
  const dots = fmShowFamilyMemberDot(store.getState());
  store.dispatch(setVariables({ familyMemberDotNotification: { ...dots, [place]: false } }));
  set(seenMarks[place], 'true');
}
