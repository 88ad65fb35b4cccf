import UIManager from 'react-native-web/dist/exports/UIManager';

/**
 * A closed modal gives the focus back to what had it before. That may have moved out of sight, and the
 * page must not follow it there.
 */
export default {
  ...UIManager,
  focus: (element: HTMLElement) => element.focus({ preventScroll: true }),
};
