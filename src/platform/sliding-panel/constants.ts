/** A panel that is dragged further down than this closes; otherwise it returns to its place. */
export const SWIPE_THRESHOLD = 76;

export const BACKDROP_OPACITY = 0.7;
