import {
  type FunctionComponent,
  type JSXElementConstructor,
  useEffect,
  useSyncExternalStore,
} from 'react';
import { NetworkOrUnknownErrorAlert } from '@/components/error-boundary';
import { appCode } from '@/platform/app-code';
import { errorReports } from '@/platform/error-reports';
import { LoadingView } from '@/session/user-provider';
import { fieldsOf } from '@/shell/helpers';
import { TextsSuspense } from '@/shell/i18n';
import { useWayBack } from './broken-screen';

export interface ScreenModule<Props> {
  default: JSXElementConstructor<Props>;
  /** Loads texts and cached answers that the screen would otherwise wait for when it opens. */
  prepare?: () => Promise<unknown>;
}

interface Source<Props> {
  subscribe: (listener: () => void) => () => void;
  getScreen: () => JSXElementConstructor<Props> | 'loading' | 'network' | 'unknown';
  /** Loads the screen unless it is loaded or loading. */
  start: () => void;
  /**
   * Loads the screen ahead, and returns whether it has come. After a failure it is loaded again when
   * it is shown.
   */
  prepare: () => Promise<boolean>;
}

function createSource<Props>(load: () => Promise<ScreenModule<Props>>): Source<Props> {
  let screen: ReturnType<Source<Props>['getScreen']> = 'loading';
  let isAsked = false;
  const listeners = new Set<() => void>();

  function settle(next: typeof screen) {
    screen = next;
    for (const listener of listeners) listener();
  }

  async function fail(error: unknown) {
    const failure = await appCode.explainFailure(error);
    if (failure === 'replaced') return appCode.reload();
    if (failure === 'broken') errorReports.captureException(error);
    isAsked = false;
    settle(failure === 'broken' ? 'unknown' : 'network');
  }

  function start() {
    if (isAsked) return;
    isAsked = true;
    if (screen !== 'loading') settle('loading');
    load().then((module) => settle(module.default), fail);
  }

  async function prepare() {
    if (isAsked) return;
    const module = await load();
    isAsked = true;
    settle(module.default);
    await module.prepare?.();
  }

  return {
    start,
    prepare: () =>
      prepare().then(
        () => true,
        () => false,
      ),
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
  const goBack = useWayBack();
  useEffect(source.start, [source]);

  if (Screen === 'network' || Screen === 'unknown') {
    // The route may have an `onClose` handler: the member can still leave by it.
    const { onClose } = fieldsOf(fieldsOf(fieldsOf(given).route).params);
    const onBack = typeof onClose === 'function' ? () => void onClose() : goBack;
    return (
      <NetworkOrUnknownErrorAlert errorCause={Screen} onRefresh={source.start} onBack={onBack} />
    );
  }
  if (Screen === 'loading') return <LoadingView />;
  return (
    <TextsSuspense fallback={<LoadingView />}>
      <Screen {...given} />
    </TextsSuspense>
  );
}

/**
 * A screen whose code is loaded when it is first shown. Unlike `React.lazy` it can load again after
 * a failure, which in a browser is usually a lost connection.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ScreenModule<Props>>,
): FunctionComponent<Props> & Pick<Source<Props>, 'prepare'> {
  const source = createSource(load);
  const { prepare } = source;
  return Object.assign((given: Props) => <LazyScreen source={source} given={given} />, { prepare });
}
