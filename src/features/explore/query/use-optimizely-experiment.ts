/*
 * Asks for the decision on one experiment and hands on just its variation key and enabled flag;
 * null attributes are passed as undefined.
 */
import { type ExperimentAttributes, useDecision } from '@/shell/experiments';

interface Experiment {
  experimentName: string;
  /** Take precedence over the member's own. */
  customAttributes?: ExperimentAttributes | null;
}

export function useOptimizelyExperiment({ experimentName, customAttributes }: Experiment) {
  const { variationKey, enabled } = useDecision(
    experimentName,
    {},
    { overrideAttributes: customAttributes ?? undefined },
  );
  return { variationKey, enabled };
}
