export { useClaimFeedback } from './claims/use-claim-feedback';
export { SettingsTraces } from './settings/traces';
export { useEntryPointIndicators } from './usage-statement/use-entry-point-indicators';
export { USAGE_STATEMENT_ID, useUsageStatement } from './usage-statement/use-usage-statement';
