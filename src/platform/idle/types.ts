/** Calls back when the script has nothing else to do. Returns a function that cancels it. */
export type WhenIdle = (work: () => void) => () => void;
