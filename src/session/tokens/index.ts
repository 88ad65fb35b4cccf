export {
  ACCESS_INFO_STORAGE_KEYS,
  type AccessInfo,
  AccessInfoService,
  CLIENT_TYPE,
  type ClientType,
  isTokenResponse,
  type TokenResponse,
} from './access-info';
export { checkKeycloakEnabled, decodeToken, type TokenClaims } from './claims';
export {
  type CookieData,
  checkAuthenticity,
  cleanCookies,
  clearCookies,
  cookies,
  setCookie,
  setCookieFromResponse,
  updateCookie,
} from './cookies';
export { getDeviceHeaders } from './device-headers';
export {
  execute,
  RefreshTokenError,
  type RefreshTokenErrorCode,
  RefreshTokenErrorCodes,
  refreshIdentityToken,
  syncProfile,
} from './refresh';
export {
  AUTH_TOKENS,
  getAccessToken,
  type Session,
  tokenStore,
  UNAVAILABLE_TOKENS,
} from './token-store';
