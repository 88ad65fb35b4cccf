export type Orientation = 'PORTRAIT' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT';

export interface OrientationKit {
  /** On Android the orientation of what lies behind the app, elsewhere portrait. */
  lock(): Promise<void>;
  /** Lets the screen turn with the phone, until the next `lock`. */
  unlock(): Promise<void>;
  get(): Promise<Orientation>;
  onChange(listener: (orientation: Orientation) => void): () => void;
}
