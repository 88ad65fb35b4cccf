/** Stores the dates and returns whether that worked. If not, the prompt must close all the same. */
export function tryStoring(store: () => void): boolean {
  try {
    store();
    return true;
  } catch {
    return false;
  }
}
