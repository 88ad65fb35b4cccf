export { keycloakAuthorizer } from './authorizer';
export { type ClaimData, claim, fetchClaim } from './claim';
export {
  brazeDataSender,
  brazeRegisterDeviceDisabled,
  brazeRegisterDeviceEnabled,
  changeDeviceAttributeValue,
  dissociateCurrentDevice,
} from './engagement';
export { expectActionToken } from './handed-over-login';
export { type ActionTokenParams, keycloak, LOCKED_HTTP_STATUS } from './keycloak';
export { endUnfinishedLogin } from './login';
export { loginMiddleware, setPushRegistrationOnLogin } from './login-middleware';
export { openLoginInAppBrowser, openLoginWebview } from './login-page';
export { logoutMiddleware } from './logout-middleware';
export {
  autoLoginFromOldCoreToMirel,
  OldCoreToMirelError,
  OldCoreToMirelErrorCodes,
  validateMigration,
} from './migration';
export { getHeaders } from './requests';
export { endSignIn } from './sign-in';
export { getFromTokens, getFromTokensOrNull, isMirelToken } from './token-claims';
export {
  AccessTokenFromActionTokenGetterError,
  AccessTokenGetterError,
  getAccessToken,
  getAccessTokenFromActionToken,
  getDefaultHeaders,
  getIngressCookie,
  getKeycloakHeaders,
} from './token-exchange';
export { finishSignOutWhenOnline, isSignOutUnfinished } from './unfinished-sign-out';
export { getUserProfile, type UserProfile, UserProfileGetterError } from './user-profile';
