export { randomUuid as createUuid } from '@/platform/random';
export { createDeeplink, default as parseQueryParams } from './deep-link';
export { openSignupWebview } from './open-signup';
export { failureOfPage, type PageFailure } from './page-failure';
export { isServicePage, letIntoApp } from './service-page';
