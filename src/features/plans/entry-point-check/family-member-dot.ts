import { StorageKeysDictionary } from '@/shell/constants';
import { set, useStorage } from '@/shell/storage';
import { store, useAppSelector } from '@/store';
import { type FamilyMemberDots, fmShowFamilyMemberDot, setVariables } from '../family-member-slice';

type Place = keyof FamilyMemberDots;

/** The store forgets with the app's end that a dot was followed; these marks do not. */
const seenMarks = {
  profile: StorageKeysDictionary.FM_DOT_NOTIFICATION_PROFILE,
  settings: StorageKeysDictionary.FM_DOT_NOTIFICATION_SETTINGS,
  section: StorageKeysDictionary.FM_DOT_NOTIFICATION_SECTION,
} satisfies Record<Place, string>;

/** Whether this step on the way to the family members is still marked as new. */
export function useFamilyMemberDot(place: Place): boolean {
  const dots = useAppSelector(fmShowFamilyMemberDot);
  const [seen] = useStorage(seenMarks[place]);
  return dots[place] && seen !== 'true';
}

/** Once followed, a dot is gone for good. */
export function markFamilyMemberDotSeen(place: Place): void {
  const dots = fmShowFamilyMemberDot(store.getState());
  store.dispatch(setVariables({ familyMemberDotNotification: { ...dots, [place]: false } }));
  set(seenMarks[place], 'true');
}
