/*
 * Presents the family member sheet when the user isn't a family member, the sheet hasn't been
 * seen, and both the store and the config ask for it. Until then nothing is rendered; closing the
 * sheet stores the mark that makes skip true.
 */
import { useEffect, useRef } from 'react';
import {
  AddFamilyMemberNotification,
  fmShouldShowAddFamilyMemberNotification,
  JourneyValues,
  type NotificationHandle,
  useFamilyMemberNotificationConfig,
  useUpdateFamilyMemberNotification,
} from '@/features/plans';
import { useUser } from '@/session/user-provider';
import { StorageKeysDictionary } from '@/shell/constants';
import { useStorage } from '@/shell/storage';
import { useAppSelector } from '@/store';

const journey = JourneyValues.FAMILY_MEMBER_AFTER_BOOKING;

/** Offers to add a family member after a booking, once on each device. */
export function NotificationContainer() {
  const sheet = useRef<NotificationHandle>(null);
  const isFamilyMember = Boolean(useUser().user?.planInformation?.isFamilyMember);
  const isWanted = useAppSelector(fmShouldShowAddFamilyMemberNotification);
  const [seen, setSeen] = useStorage(StorageKeysDictionary.FAMILY_MEMBER_NOTIFICATION);
  const skip = isFamilyMember || seen === 'true';
  const [config] = useFamilyMemberNotificationConfig({ journey, skip });
  const { updateNotification } = useUpdateFamilyMemberNotification();
  // skip is checked here as well, so a config that is already loaded can't keep the sheet due
  // after it was closed.
  const isDue = !skip && isWanted && config.showNotification;

  // The sheet is rendered in the same pass in which isDue turns true, so its ref is set before
  // this effect runs.
  useEffect(() => {
    if (isDue) sheet.current?.show();
  }, [isDue]);

  function remember() {
    setSeen('true');
    updateNotification();
  }

  if (!isDue) return null;
  return (
    <AddFamilyMemberNotification
      ref={sheet}
      journey={journey}
      redirectToURLId={config.actionRedirectURLId}
      onClose={remember}
    />
  );
}
