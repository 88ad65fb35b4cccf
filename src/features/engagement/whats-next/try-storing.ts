/** Whether the dates were stored. A prompt that cannot note itself as seen still has to close. */
export function tryStoring(store: () => void): boolean {
  try {
    store();
    return true;
  } catch {
    return false;
  }
}
