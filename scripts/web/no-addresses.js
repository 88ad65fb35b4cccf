export const useLinking = () => ({});
/** The first address, which counts as read. */
export const useThenable = () => [true];
export const getActionFromState = () => undefined;
export const getPathFromState = () => undefined;
export const getStateFromPath = () => undefined;
export const validatePathConfig = () => undefined;
