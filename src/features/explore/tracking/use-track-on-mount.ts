/*
 * Passes `useOnMount` a callback that sends the given event with Explore's defaults.
 */
import { useOnMount } from '@/components/hooks';
import { type ExploreEvent, useTrackEvent } from './use-track-event';

export function useTrackOnMount(event: ExploreEvent) {
  const { trackEvent } = useTrackEvent();
  useOnMount(() => trackEvent(event));
}
