/**
 * Lets callers hide the splash, ask whether hiding has begun, and listen for its end.
 */
export interface Splash {
  hide(): Promise<void>;
  isHidden(): boolean;
  onEnded(listener: () => void): () => void;
}
