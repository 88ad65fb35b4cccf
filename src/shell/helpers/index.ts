export { blankSecrets } from './blank-secrets';
export { debounceNextRequests } from './debounce-next-requests';
export { fieldsOf } from './fields-of';
export { isRecord } from './is-record';
export { isUuid } from './is-uuid';
export { OPEN_APP_TRACE, OpenAppTraces, type OpenAppTracesProps } from './open-app-traces';
export { PerformanceTraces, type TraceAttribute } from './performance-traces';
export { addParams, getParams, type QueryValue } from './query-string';
export { SplashManager } from './splash-manager';
