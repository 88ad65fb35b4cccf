/**
 * The service's time, in milliseconds. Phones' clocks are seconds or minutes off, so whatever waits
 * for a moment of the service asks here and not `Date.now()`.
 */
export const serviceNow = (): number => Date.now();
