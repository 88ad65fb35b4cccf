import { useTrackDependencies, useTrackParams } from '../tracking/default-params';

/** Draws nothing: it keeps the default attributes of explore's events current. */
export function Tracker() {
  useTrackParams(useTrackDependencies());
  return null;
}
