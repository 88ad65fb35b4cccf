import {
  type FunctionComponent,
  type JSXElementConstructor,
  Suspense,
  useEffect,
  useSyncExternalStore,
} from 'react';
import { NetworkOrUnknownErrorAlert } from '@/components/error-boundary';
import { LoadingView } from '@/session/user-provider';

interface Source<Props> {
  subscribe: (listener: () => void) => () => void;
  getScreen: () => JSXElementConstructor<Props> | 'loading' | 'failed';
  /** Loads the screen unless it is there or on its way. */
  start: () => void;
}

function createSource<Props>(
  load: () => Promise<{ default: JSXElementConstructor<Props> }>,
): Source<Props> {
  let screen: ReturnType<Source<Props>['getScreen']> = 'loading';
  let isAsked = false;
  const listeners = new Set<() => void>();

  function settle(next: typeof screen) {
    screen = next;
    for (const listener of listeners) listener();
  }

  function start() {
    if (isAsked) return;
    isAsked = true;
    if (screen === 'failed') settle('loading');
    load().then(
      (module) => settle(module.default),
      () => {
        isAsked = false;
        settle('failed');
      },
    );
  }

  return {
    start,
    getScreen: () => screen,
    subscribe(listener) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

function LazyScreen<Props extends object>({
  source,
  given,
}: {
  source: Source<Props>;
  given: Props;
}) {
  const Screen = useSyncExternalStore(source.subscribe, source.getScreen);
  useEffect(source.start, [source]);

  if (Screen === 'failed') {
    return <NetworkOrUnknownErrorAlert errorCause="network" onRefresh={source.start} />;
  }
  if (Screen === 'loading') return <LoadingView />;
  return (
    <Suspense fallback={<LoadingView />}>
      <Screen {...given} />
    </Suspense>
  );
}

/**
 * A screen whose code comes when it is first shown. Unlike the framework's own lazy components it
 * can be asked again after a failure, which in a browser is no more than a lost connection.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<{ default: JSXElementConstructor<Props> }>,
): FunctionComponent<Props> {
  const source = createSource(load);
  return (given) => <LazyScreen source={source} given={given} />;
}
