/*
 * Leads from the stories through the permissions still lacking to the PreSignIn screen. Finishing
 * the stories starts with the location, then comes the notification; skipping them leaves out
 * both.
 */
import { useState } from 'react';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { useScreenStep } from '@/platform/screen-focus';
import { hasPermissionLocation, hasPermissionNotification } from '@/session/permissions';
import { saveWalkthrough, useAppDispatch, useAppSelector } from '@/store';
import { type PermissionName, PermissionPage } from './permission-page';
import { Onboarding } from './stories-carousel';

/** The introduction for new members: the stories, then the permissions. */
function Walkthrough({ navigation }: ScreenProps<'WalkthroughSteps'>) {
  const dispatch = useAppDispatch();
  const hasLocation = useAppSelector(hasPermissionLocation);
  const hasNotification = useAppSelector(hasPermissionNotification);
  // Undefined stands for the stories, which therefore come first.
  const [permission, setPermission] = useState<PermissionName>();
  useScreenStep(permission ?? 'stories');

  function finish() {
    dispatch(saveWalkthrough());
    // Replacing the screen takes the walkthrough off the stack, so going back doesn't return to
    // it.
    navigation.replace('PreSignIn');
  }

  function askForNotification() {
    if (hasNotification) finish();
    else setPermission('notification');
  }

  // A permission already held is passed over. With location held but not notification, the stories
  // lead straight to the notification page; with both held they lead to the end.
  function askForLocation() {
    if (hasLocation) askForNotification();
    else setPermission('location');
  }

  if (!permission) return <Onboarding onEnd={askForLocation} onSkip={finish} />;
  const onDone = permission === 'location' ? askForNotification : finish;
  return <PermissionPage name={permission} onDone={onDone} />;
}

export default withNivraRebrandV3Theme(Walkthrough);
