export { type AnalyticsService, service } from './analytics-service';
export { analyticsStartUp, type SetUpPushNotificationToken } from './analytics-start-up';
export { attempt } from './attempt';
export { breadcrumbsOf } from './breadcrumbs';
export { filterErrorEvent } from './error-filter';
export {
  clearSentryUser,
  type Federation,
  routingInstrumentation,
  setSentryUser,
  startErrorReporting,
} from './error-reporting';
export { logger } from './logger';
export { type ScreenChange, type SurveyMember, surveyService } from './survey-service';
export { trackEvent, trackView } from './tracking';
