import { useTrackDependencies, useTrackParams } from '../tracking/default-params';

/** Draws nothing. Updates the default parameters of Explore's events. */
export function Tracker() {
  useTrackParams(useTrackDependencies());
  return null;
}
