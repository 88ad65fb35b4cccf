/**
 * Tells the app's state now and on changes, until the function returned by `onChange` is called.
 */
export type AppStateName = 'active' | 'background' | 'inactive';

export interface AppStateKit {
  current(): AppStateName;
  onChange(listener: (state: AppStateName) => void): () => void;
}
