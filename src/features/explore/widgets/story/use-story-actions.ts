import { useState } from 'react';
import { useOnMount } from '@/components/hooks';
import { openExternal } from '@/components/links';
import { AppActivationLinkDocument } from '@/features/partner-apps';
import { useLazyQuery } from '@/session/graphql';
import { follow, openExplore } from '@/shell/navigation-service';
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

  function open(cta: Action, instead: () => void) {
    const activationKey = activationKeyOf(cta);
    if (!activationKey) follow({ ...cta?.route }, instead);
    else if (!isActivating) openExternal(findLink(activationKey));
  }

  /** The card and its button lead to the same app or gym, so each can stand in for the other. */
  const goTo = (cta: Action, other: Action) => open(cta, () => open(other, () => openExplore({})));

  return { goTo, isActivating };
}
