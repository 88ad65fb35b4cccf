import { type ComponentType, createContext, use, useEffect, useMemo, useState } from 'react';
import { type ExperimentAttributes, experimentClient } from './client';
import { useCustomOptimizelyUser } from './use-experiment-user';

/** Grows with the user and with the service's data; none while the user is not known. */
const DecisionsContext = createContext<number | undefined>(undefined);

/**
 * Gives everything below the component its experiments. The component stays mounted when the user
 * becomes known: a screen that a link has opened meanwhile must not go.
 */
export function withCustomOptimizely<Props extends object>(Component: ComponentType<Props>) {
  function WithCustomOptimizely(props: Props) {
    const { user, loading, error } = useCustomOptimizelyUser();
    const [version, setVersion] = useState<number>();
    const known = loading || error ? undefined : JSON.stringify(user);

    useEffect(() => {
      if (!known) return;
      const renew = () => setVersion((current = 0) => current + 1);
      experimentClient.setUser(user);
      renew();
      const stop = experimentClient.onUpdate(renew);
      return () => {
        stop();
        experimentClient.setUser(undefined);
        setVersion(undefined);
      };
    }, [known]);

    return (
      <DecisionsContext value={version}>
        <Component {...props} />
      </DecisionsContext>
    );
  }
  return WithCustomOptimizely;
}

/** Not enabled and without variation until the service has decided; show the control then. */
export function useDecision(flagKey: string, attributes: ExperimentAttributes = {}) {
  const version = use(DecisionsContext);
  const overrides = JSON.stringify(attributes);
  // The service counts every decision as an exposure, so it is asked once and not at every render.
  return useMemo(() => experimentClient.decide(flagKey, attributes), [flagKey, overrides, version]);
}

/** Sends a conversion event of the member; absent while nobody is known to the service. */
export function useExperimentTracker(): typeof experimentClient.trackEvent | undefined {
  return use(DecisionsContext) === undefined ? undefined : experimentClient.trackEvent;
}
