export { blankSecrets } from './blank-secrets';
export { camelCaseToSnakeCase } from './camel-case-to-snake-case';
export { debounceNextRequests } from './debounce-next-requests';
export { isUuid } from './is-uuid';
export { OPEN_APP_TRACE, OpenAppTraces } from './open-app-traces';
export {
  fieldsOf,
  filledTextOf,
  isRecord,
  messageOf,
  numberOf,
  textOf,
  urlOf,
} from './outside-values';
export { PerformanceTraces } from './performance-traces';
export { startPolling } from './polling';
export { addParams, getParams, type QueryValue } from './query-string';
export { SplashManager } from './splash-manager';
export { wait } from './waiting';
