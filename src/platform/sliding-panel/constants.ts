/** A panel that is let go further down than this leaves; any other goes back to its place. */
export const SWIPE_THRESHOLD = 76;

export const BACKDROP_OPACITY = 0.7;
