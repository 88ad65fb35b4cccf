/** Tells of each screenshot that the member takes. Returns the way to stop. */
export type OnScreenshot = (listener: () => void) => () => void;
