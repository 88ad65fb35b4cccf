/** Calls back for each screenshot that the member takes. Returns a function that stops it. */
export type OnScreenshot = (listener: () => void) => () => void;
