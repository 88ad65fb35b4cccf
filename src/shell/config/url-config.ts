import { ENVS } from './build-constants';
import type { CurrentConfig } from './current-config';
import { webAddresses } from './web-addresses';

const realm = 'auth/realms/master';
const openIdConnect = `${realm}/protocol/openid-connect`;

const storePages = (androidPackage: string, appStoreId: string) => ({
  android: `market://details?id=${androidPackage}`,
  ios: `https://apps.apple.com/app/id${appStoreId}`,
});

function appStorePages() {
  const { android, ios } = storePages(
    ENVS.ANDROID_PACKAGE_ID || 'example.kestova',
    ENVS.APP_STORE_ID || '0',
  );
  return { android, ios: `${ios}?mt=8` };
}

export const urlConfig = (config: CurrentConfig) => ({
  isProdEnvironment: true,
  persistKey: 'vantoraStoreV1',
  storeLinkUpdate: appStorePages(),
  deepLinkPrefix: 'vantora://',
  deepLinkRetroPrefix: 'vantora://vantora/',
  firebase: {
    clientId: ENVS.FIREBASE_CLIENT_ID,
    apiKey: ENVS.FIREBASE_API_KEY,
    appId: ENVS.FIREBASE_APP_ID,
    databaseURL: ENVS.FIREBASE_DATABASE_URL,
    storageBucket: ENVS.FIREBASE_STORAGE_BUCKET,
    messagingSenderId: ENVS.FIREBASE_MESSAGING_SENDER_ID,
    projectId: ENVS.FIREBASE_PROJECT_ID,
    persistence: true,
  },
  enduser: webAddresses(config),
  monitoring: { isEnabled: true },
  instagramStoreLinks: storePages('com.instagram.android', '389801252'),
  /** Paths are relative to `IDENTITY_URL`. */
  keycloak: {
    identityRedirectUrl: 'vantora://keycloak_authorizer',
    identityRedirectUrlRetro: 'vantora://vantora/keycloak_authorizer',
    tokenUrl: `${openIdConnect}/token`,
    actionTokenUrl: `${realm}/login-actions/action-token`,
    redirActionTokenUrl: `${openIdConnect}/action-token/redir`,
    userInfoUrl: `${openIdConnect}/userinfo`,
    logoutUrl: `${openIdConnect}/logout`,
    migrationUrl: `${openIdConnect}/token/migration`,
    migrationStatusUrl: `${openIdConnect}/token/legacy/migration-status`,
  },
  mirelSignUp: {
    endFlow: 'vantora://mirel_sign_up_end',
    endFlowRetro: 'vantora://vantora/mirel_sign_up_end',
    signupFlow: `${config.RAILS_URL}/sign-up/link/`,
    signupFamilyMemberFlow: `${config.RAILS_URL}/sign-up/family-member`,
    signupEligibilityFlow: `https://${config.DEEPLINKS_KESTOVA_DOMAIN}/view/sign-up/eligibility`,
    signupEligibilityFlowAppLink: 'vantora://sign-up/eligibility',
  },
});
