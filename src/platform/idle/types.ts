/** Calls back once the script's thread has nothing to do. Answers with the way to call that off. */
export type WhenIdle = (work: () => void) => () => void;
