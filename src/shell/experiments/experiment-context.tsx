import {
  type ComponentType,
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useMemo,
  useState,
  useSyncExternalStore,
} from 'react';
import { type ExperimentAttributes, experimentClient, notEnabled } from './client';
import { useCustomOptimizelyUser } from './use-experiment-user';

/** The user that the experiment service knows, as JSON: it changes when an attribute changes. */
const KnownUserContext = createContext<string | undefined>(undefined);

/**
 * Provides experiments to the component. It stays mounted when the user becomes known, since a link
 * may have opened a screen in it by then.
 */
export function withCustomOptimizely<Props extends object>(Component: ComponentType<Props>) {
  function WithCustomOptimizely(props: Props) {
    const { user, loading, error } = useCustomOptimizelyUser();
    const [known, setKnown] = useState<string>();
    const next = loading || error ? undefined : JSON.stringify(user);

    const introduce = useEffectEvent(() => experimentClient.setUser(next ? user : undefined));
    useEffect(() => {
      introduce();
      setKnown(next);
      return () => experimentClient.setUser(undefined);
    }, [next]);

    return (
      <KnownUserContext value={known}>
        <Component {...props} />
      </KnownUserContext>
    );
  }
  return WithCustomOptimizely;
}

interface DecisionOptions {
  /** Decides anew whenever the service's data have changed, and not only when they first arrive. */
  autoUpdate?: boolean;
}

interface DecisionOverrides {
  /** These win over the member's own. */
  overrideAttributes?: ExperimentAttributes;
}

/** Not enabled and without variation until the service has decided; show the control then. */
export function useDecision(
  flagKey: string,
  { autoUpdate }: DecisionOptions = {},
  { overrideAttributes }: DecisionOverrides = {},
) {
  // The decision reads the client's data, whose changes the compiler cannot see.
  'use no memo';
  const known = use(KnownUserContext);
  const updates = useSyncExternalStore(experimentClient.onUpdate, experimentClient.getUpdates);
  const data = autoUpdate ? updates : updates > 0;
  const overrides = JSON.stringify(overrideAttributes ?? {});
  return useMemo(
    () => (known ? experimentClient.decide(flagKey, JSON.parse(overrides)) : notEnabled),
    [flagKey, overrides, known, data],
  );
}

/** Sends a conversion event of the member; absent while nobody is known to the service. */
export function useExperimentTracker(): typeof experimentClient.trackEvent | undefined {
  return use(KnownUserContext) ? experimentClient.trackEvent : undefined;
}
