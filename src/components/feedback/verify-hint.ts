/** A hint that has no translation arrives as its own key. */
export const verifyHint = (hint: unknown): string =>
  typeof hint === 'string' && !hint.includes('.hint') ? hint : '';
