import { useEffect, useEffectEvent } from 'react';
import { type ExploreEvent, useTrackEvent } from './use-track-event';

export function useTrackOnMount(event: ExploreEvent) {
  const { trackEvent } = useTrackEvent();
  const track = useEffectEvent(() => trackEvent(event));
  useEffect(() => track(), []);
}
