import type { AppCode } from './types';

export type * from './types';

const PATIENCE_MS = 5000;

/** Whether a script or style sheet could not be fetched; the bundler marks such errors. */
const didNotArrive = (error: unknown): error is Error =>
  error instanceof Error &&
  (error.name === 'ChunkLoadError' || ('code' in error && error.code === 'CSS_CHUNK_LOAD_FAILED'));

const tookTooLong = (error: object) => 'type' in error && error.type === 'timeout';

/** The addresses of the page's own scripts, which change with every build. */
const buildOf = (page: Document) =>
  Array.from(page.querySelectorAll('script[defer]'), (script) => script.getAttribute('src')).join();

async function fetchServedPage(): Promise<Document> {
  const response = await fetch('/', {
    cache: 'no-store',
    signal: AbortSignal.timeout(PATIENCE_MS),
  });
  if (!response.ok) throw new Error(`The page answered ${response.status}`);
  return new DOMParser().parseFromString(await response.text(), 'text/html');
}

export const appCode: AppCode = {
  async explainFailure(error) {
    if (!didNotArrive(error)) return 'broken';
    const served = await fetchServedPage().then(buildOf, () => '');
    if (!served) return 'unreachable';
    if (served !== buildOf(document)) return 'replaced';
    return tookTooLong(error) ? 'unreachable' : 'broken';
  },
  reload: () => window.location.reload(),
};
