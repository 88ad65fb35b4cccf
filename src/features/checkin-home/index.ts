export { RatePartnerType } from './prompts/rate-partner-type';
