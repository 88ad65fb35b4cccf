/*
 * Asks for the invitation's configuration when the route belongs to a first purchase, and opens
 * the sheet through its ref if the answer says so. Descendants can open the same sheet or ask
 * again through the context. Closing withdraws the permission, which skips the query and turns the
 * configuration back into "show nothing".
 */
import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react';
import type { InitialRoute } from '@/navigation/routes';
import {
  AddFamilyMemberNotification,
  type NotificationHandle,
} from './add-family-member-notification';
import { useFamilyMemberNotificationConfig } from './use-notification-config';
import { Flow, type Journey, JourneyValues } from './values';

interface Notification {
  showNotification(): void;
  isNotificationOpen: boolean;
  getAvailableNotification(journey: Journey): void;
  journey: Journey;
}

/**
 * The default is a string, so the hook can tell a missing provider from a real value.
 */
export const FamilyMemberNotificationContext = createContext<Notification | 'EMPTY_PROVIDER'>(
  'EMPTY_PROVIDER',
);

interface ProviderProps {
  children: ReactNode;
  /** The route with which the signed-in screens were opened. */
  targetRoute?: InitialRoute;
}

/** Invites a member who has just bought their first plan to add family members. */
export function FamilyMemberNotificationProvider({ children, targetRoute }: ProviderProps) {
  const sheet = useRef<NotificationHandle>(null);
  const [isPermitted, setPermitted] = useState(true);
  const [journey, setJourney] = useState<Journey>(JourneyValues.FAMILY_MEMBER);
  const [isNotificationOpen, setOpen] = useState(false);
  const [config, askAgain] = useFamilyMemberNotificationConfig({
    journey: JourneyValues.FAMILY_MEMBER,
    skip: !isPermitted || targetRoute?.params?.flow !== Flow.FirstPurchase,
  });

  // Effects run after the ref is attached, so the handle is there. A repeated true doesn't open
  // the sheet again; the value must have been false in between.
  useEffect(() => {
    if (config.showNotification) sheet.current?.show();
  }, [config.showNotification]);

  const value: Notification = {
    journey,
    isNotificationOpen: isNotificationOpen || config.showNotification,
    showNotification() {
      setOpen(true);
      sheet.current?.show();
    },
    // Only `journey` is passed, because Apollo's refetch keeps the other variables.
    getAvailableNotification(next) {
      setPermitted(true);
      setJourney(next);
      askAgain({ journey: next });
    },
  };

  return (
    <FamilyMemberNotificationContext value={value}>
      {children}
      <AddFamilyMemberNotification
        ref={sheet}
        journey={JourneyValues.FAMILY_MEMBER}
        redirectToURLId={config.actionRedirectURLId}
        onClose={() => {
          // Both are needed: with the permission left on, a configuration that says "show" would
          // keep `isNotificationOpen` true.
          setOpen(false);
          setPermitted(false);
        }}
      />
    </FamilyMemberNotificationContext>
  );
}

export function useFamilyMemberNotification() {
  const value = use(FamilyMemberNotificationContext);
  if (value === 'EMPTY_PROVIDER') {
    throw new Error(
      'useFamilyMemberNotification must be used within a FamilyMemberNotificationProvider',
    );
  }
  const { showNotification: show, isNotificationOpen, getAvailableNotification } = value;
  return { show, isNotificationOpen, getAvailableNotification };
}
