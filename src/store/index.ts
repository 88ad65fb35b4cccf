export { actionSetProcessorMiddleware } from './action-list';
export { addSessionMiddlewares, configureStore } from './configure-store';
export { encryptedStateStorage } from './encrypted-state-storage';
export { useAppDispatch, useAppSelector } from './hooks';
export { configureObservers, removeRegisteredSubscriptions } from './observers';
export { CLOSE_BROWSER, closeBrowser, OPEN_BROWSER, openBrowser } from './slices/browser';
export {
  type ConfigState,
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
export {
  type FamilyMemberDots,
  fmNewEntryPointAvailable,
  fmShouldHiddenSuspendedFeedback,
  fmShouldShowAddFamilyMemberNotification,
  fmShowFamilyMemberDot,
  setVariables,
} from './slices/family-member';
export * as feedbackAlert from './slices/feedback-alert';
export {
  hasPendingPushDecliningUsage,
  hasPendingPushRating,
  hasPendingPushWhatsNext,
  SET_PENDING_PUSH_DECLINING_USAGE,
  SET_PENDING_PUSH_RATING,
  SET_PENDING_PUSH_WHATS_NEXT,
  setPendingPushDecliningUsage,
  setPendingPushRating,
  setPendingPushWhatsNext,
} from './slices/pending-pushes';
export { persistor, store } from './store';
export type { AppAction, AppDispatch, AppMiddleware, AppStore, AppThunk, RootState } from './types';
export { useAllConfig, useConfig, withToggle } from './use-config';
