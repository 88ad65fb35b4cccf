import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'WalkthroughSteps', component: () => import('./walkthrough/walkthrough-screen') },
  { name: 'PreSignIn', component: () => import('./signed-out/signed-out-home') },
  { name: 'PreSignInLogin', component: () => import('./signed-out/signed-out-home') },
  { name: 'InAppBrowser', component: () => import('./signed-out/in-app-browser-screen') },
  { name: 'Claim', component: () => import('./claims/claim-screen') },
  { name: 'ClaimFeedback', component: () => import('./claims/claim-feedback-screen') },
  { name: 'ClaimTerms', component: () => import('./claims/claim-terms-screen') },
  { name: 'ClaimFES', component: () => import('./announcements/claim-fes-screen') },
  { name: 'EmailClaimFES', component: () => import('./announcements/email-claim-fes-screen') },
  { name: 'Settings', component: () => import('./settings/settings-screen') },
  { name: 'TermsOfUse', component: () => import('./settings/terms-of-use-screen') },
] satisfies ScreenEntry[];
