export { RatePartnerType } from './prompts/rate-partner-type';
export {
  useWhatsNext,
  WhatsNextExperiment,
  WhatsNextExperimentEventRecommendation,
} from './prompts/use-whats-next';
export { useWhatsNextV2 } from './prompts/use-whats-next-v2';
