import { buildConstants } from '../build-constants';
import { collect } from '../collector';
import { request } from '../http';
import type { CreateExperimentClient, ExperimentDecision } from './types';

export type * from './types';

type Decisions = ReadonlyMap<string, ExperimentDecision>;
type Decided = { flagKey: string; userId: string } & ExperimentDecision;

const undecided: ExperimentDecision = { enabled: false, variationKey: null, ruleKey: null };

const member = (value: unknown, name: string): unknown =>
  typeof value === 'object' && value !== null ? Reflect.get(value, name) : undefined;

const textOrNull = (value: unknown) => (typeof value === 'string' ? value : null);

function toDecisions(datafile: unknown): Decisions {
  const flags = Object.entries(member(datafile, 'flags') ?? {});
  return new Map(
    flags.map(([flagKey, flag]) => [
      flagKey,
      {
        enabled: member(flag, 'enabled') === true,
        variationKey: textOrNull(member(flag, 'variationKey')),
        ruleKey: textOrNull(member(flag, 'ruleKey')),
      },
    ]),
  );
}

/**
 * The service decides for everybody alike, so there is no variation to remember for a user. Nothing
 * is fetched before the first user is there.
 */
export const createExperimentClient: CreateExperimentClient = ({ sdkKey, datafileRefreshMs }) => {
  let decisions: Decisions = new Map();
  let timer: ReturnType<typeof setInterval> | undefined;
  let first: Promise<boolean> | undefined;
  const updateListeners = new Set<() => void>();
  const decisionListeners = new Set<(decision: Decided) => void>();

  async function refresh(): Promise<boolean> {
    try {
      const response = await request(`${buildConstants.EXPERIMENTS_URL}/${sdkKey}`);
      if (!response.ok) return false;
      decisions = toDecisions(await response.json());
      for (const listener of [...updateListeners]) listener();
      return true;
    } catch {
      return false;
    }
  }

  function start(): Promise<boolean> {
    if (!buildConstants.EXPERIMENTS_URL || !sdkKey) return Promise.resolve(false);
    timer ??= setInterval(refresh, datafileRefreshMs);
    first ??= refresh();
    return first;
  }

  return {
    async onReady(timeoutMs = 30_000) {
      let patience: ReturnType<typeof setTimeout> | undefined;
      const late = new Promise<boolean>((resolve) => {
        patience = setTimeout(resolve, timeoutMs, false);
      });
      const success = await Promise.race([start(), late]);
      clearTimeout(patience);
      return { success };
    },
    createUser(userId) {
      void start();
      return {
        decide(flagKey) {
          const decision = decisions.get(flagKey) ?? undecided;
          for (const listener of [...decisionListeners]) listener({ flagKey, userId, ...decision });
          return decision;
        },
        trackEvent: (name, tags = {}) =>
          collect('user', { service: 'experiments', userId, event: name, tags }),
      };
    },
    onUpdate(listener) {
      updateListeners.add(listener);
      return () => updateListeners.delete(listener);
    },
    onDecision(listener) {
      decisionListeners.add(listener);
      return () => decisionListeners.delete(listener);
    },
    close() {
      clearInterval(timer);
      timer = undefined;
      first = undefined;
    },
  };
};
