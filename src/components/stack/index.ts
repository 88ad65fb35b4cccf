export { MirelNavigationContext, type NavigationStack } from './context';
export { LikelyNext, PrepareScreenContext } from './likely-next';
export { noteTransparentScreen, returnToOpenScreens } from './return-to-open-screens';
export {
  FIXED_SCREEN_OPTIONS,
  SCREEN_OPTIONS,
  SLIDE_UP_SCREEN_OPTIONS,
} from './screen-options';
