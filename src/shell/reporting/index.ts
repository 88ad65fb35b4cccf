export { service } from './analytics-service';
export { analyticsStartUp } from './analytics-start-up';
export { attempt } from './attempt';
export { breadcrumbsOf } from './breadcrumbs';
export { filterErrorEvent } from './error-filter';
export {
  clearSentryUser,
  routingInstrumentation,
  setSentryUser,
  startErrorReporting,
} from './error-reporting';
export { logger } from './logger';
export { surveyService } from './survey-service';
export { type GivenEvent, trackEvent, trackGiven, trackView } from './tracking';
