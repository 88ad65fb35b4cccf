export type Orientation = 'PORTRAIT' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT';

export interface OrientationKit {
  /**
   * Locks the orientation: on Android to that of the activity behind the app, elsewhere to
   * portrait.
   */
  lock(): Promise<void>;
  /** Lets the screen turn with the phone until the next `lock`. */
  unlock(): Promise<void>;
  get(): Promise<Orientation>;
  onChange(listener: (orientation: Orientation) => void): () => void;
}
