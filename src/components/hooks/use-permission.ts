import { useEffect, useEffectEvent, useState } from 'react';
import { permissionService } from '@/session/permissions';
import { useOnForeground } from './use-on-foreground';

type Track = Parameters<typeof permissionService.check>[2];

interface Options {
  /** Checks again on each return to the app, until the permission is granted. */
  listenPermission?: boolean;
}

/** One permission, as one screen sees it. `origin` names the screen in the permission events. */
export function usePermission(permission: string, origin: string, options?: Options) {
  const [allowed, setAllowed] = useState(false);
  const [previouslyAllowed, setPreviouslyAllowed] = useState<boolean>();

  async function check(track?: Track) {
    const { authorized } = await permissionService.check(permission, origin, track);
    setPreviouslyAllowed((first) => first ?? authorized);
    setAllowed(authorized);
  }

  async function request(showAlert?: boolean, track?: Track) {
    const answer = await permissionService.request(permission, origin, undefined, showAlert, track);
    setAllowed(answer.authorized);
    return answer.authorized;
  }

  function look() {
    // If the device can't tell, the permission counts as not granted.
    check().catch(() => setPreviouslyAllowed((first) => first ?? false));
  }
  const lookAtFirst = useEffectEvent(look);
  useEffect(() => lookAtFirst(), [permission, origin]);
  useOnForeground(look, Boolean(options?.listenPermission) && !allowed);

  return { allowed, previouslyAllowed, check, request, deny: () => setAllowed(false) };
}
