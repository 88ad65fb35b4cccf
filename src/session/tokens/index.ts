export {
  ACCESS_INFO_STORAGE_KEYS,
  AccessInfoService,
  CLIENT_TYPE,
  isTokenResponse,
  type TokenResponse,
} from './access-info';
export { checkKeycloakEnabled, decodeToken, memberIdOf, type TokenClaims } from './claims';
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
