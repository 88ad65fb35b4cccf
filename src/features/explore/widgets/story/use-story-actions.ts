import { useState } from 'react';
import { useOnMount } from '@/components/hooks';
import { openExternal } from '@/components/links';
import { AppActivationLinkDocument } from '@/features/partner-apps';
import { useLazyQuery } from '@/session/graphql';
import { NavigationService, toDestination } from '@/shell/navigation-service';
import type { Widget } from '../../query/types';

type Action = Widget['ctaButton'];

const activationKeyOf = (cta: Action) => (cta?.action === 'APP' ? cta.route?.name : undefined);

/** Loads the link of the button ahead, so that a press finds it in the cache. */
export function useStoryActions(ctaButton: Action) {
  const [fetchLink] = useLazyQuery(AppActivationLinkDocument);
  const [isActivating, setActivating] = useState(false);

  useOnMount(() => {
    const activationKey = activationKeyOf(ctaButton);
    if (activationKey) void fetchLink({ variables: { activationKey } });
  });

  async function findLink(activationKey: string) {
    setActivating(true);
    const { data } = await fetchLink({ variables: { activationKey } });
    setActivating(false);
    return data?.appActivationLink?.url ?? undefined;
  }

  function goTo(cta: Action) {
    if (!cta?.route || !cta.action) return;
    if (cta.action === 'APP') {
      if (!isActivating) openExternal(findLink(cta.route.name));
      return;
    }
    const destination = toDestination(cta.route.name, cta.route.params);
    if (destination) NavigationService.navigate(destination);
  }

  return { goTo, isActivating };
}
