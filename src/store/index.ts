export { actionSetProcessorMiddleware } from './action-list';
export { encryptedStateStorage } from './encrypted-state-storage';
export { useAppDispatch, useAppSelector } from './hooks';
export { storeReducers } from './reducers';
export { addSessionMiddlewares, sessionMiddlewares } from './session-middlewares';
export { signedInMember } from './signed-in-member';
export { CLOSE_BROWSER, closeBrowser, OPEN_BROWSER, openBrowser } from './slices/browser';
export {
  getConfig,
  getFacilityAccordionStatus,
  hasWalkthrough,
  hideBookingTooltip,
  hideInstagramTooltip,
  initialStateRemoteConfig,
  isSplashAnimationEnded,
  resetState,
  saveAssessment,
  saveExploreTooltip,
  saveWalkthrough,
  setOnlyRemoteConfig,
  setRemoteConfig,
  setSplashAnimationEnded,
  showTagRecommendation,
} from './slices/config';
/** Both banners have a `showAlert` and a `hideAlert`; the name in front tells which is meant. */
export * as customAlert from './slices/custom-alert';
export {
  acknowledgeIndicator,
  hydrateAcknowledged,
  selectAcknowledgedMap,
  selectIndicatorAcknowledged,
  selectShouldShowIndicator,
  selectVisibleMap,
  setIndicatorVisible,
} from './slices/entry-point-indicators';
export * as feedbackAlert from './slices/feedback-alert';
export { provideStore, store } from './store';
export type { AppAction, AppDispatch, AppMiddleware, AppStore, AppThunk, RootState } from './types';
export { useAllConfig, useConfig, withToggle } from './use-config';
