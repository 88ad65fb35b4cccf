import { appState } from '@/platform/app-state';
import { type FastStore, openFastStore } from '@/platform/fast-store';
import { cache, type ObservableCache } from './cache';

type SerialisedCache = Record<string, unknown>;

const keptTypes: ReadonlySet<string | undefined> = new Set([
  'User',
  'PlanInformation',
  'Orders',
  'Membership',
  'Eligibility',
]);

function keptRootFields({ ROOT_QUERY }: SerialisedCache) {
  return Object.entries(ROOT_QUERY ?? {}).filter(
    ([field, value]) => field.split('(')[0] === 'user' && value !== null,
  );
}

function keptEntities(entries: SerialisedCache) {
  return Object.entries(entries).filter(([id]) => keptTypes.has(id.split(':')[0]));
}

/** The member and what belongs to the membership: enough to start before any request has answered. */
export function persistenceFilter(text: string): string {
  const entries: SerialisedCache = JSON.parse(text);
  return JSON.stringify({
    ROOT_QUERY: { __typename: 'Query', ...Object.fromEntries(keptRootFields(entries)) },
    ...Object.fromEntries(keptEntities(entries)),
  });
}

export async function mapper(text: string | null): Promise<string | null> {
  return text?.includes('ROOT_QUERY') ? persistenceFilter(text) : null;
}

const storageKey = 'cache';
const writeDelay = 300;

export function createPersistor(target: ObservableCache, storage: FastStore) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let written: unknown[] = [];
  let purges = 0;

  /**
   * Whether a kept record differs from the written one. Records of the cache are replaced and never
   * changed, so comparing references is enough, and much quicker than serialising the cache after
   * every answer.
   */
  function hasChanged() {
    const entries: SerialisedCache = target.extract();
    const kept = [...keptRootFields(entries), ...keptEntities(entries)].flat();
    const isSame = kept.length === written.length && kept.every((part, i) => part === written[i]);
    written = kept;
    return !isSame;
  }

  async function write() {
    cancel();
    if (!hasChanged()) return;
    const started = purges;
    const text = await mapper(JSON.stringify(target.extract()));
    if (started !== purges) return;
    if (text) storage.set(storageKey, text);
    else storage.delete(storageKey);
  }

  function cancel() {
    clearTimeout(timer);
    timer = undefined;
  }

  target.onChange = () => {
    timer ??= setTimeout(write, writeDelay);
  };
  appState.onChange((state) => {
    if (state !== 'active' && timer) write();
  });

  return {
    async restore() {
      const text = storage.getString(storageKey);
      if (!text) return;
      try {
        target.restore(JSON.parse(text));
      } catch (error) {
        storage.delete(storageKey);
        throw error;
      }
    },

    async purge() {
      cancel();
      purges += 1;
      written = [];
      storage.delete(storageKey);
    },
  };
}

export const persistor = createPersistor(
  cache,
  openFastStore({ id: 'graphql-cache', isVital: true }),
);
