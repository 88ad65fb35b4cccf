/** The app tells network errors by these words, whatever the platform calls them. */
const message = 'Network request failed';

/**
 * Runs a request that is already known to be well formed, so that all that is left to fail is the
 * road to the server, or the caller giving up.
 */
export async function namingNetworkErrors<Result>(
  run: () => Promise<Result>,
  signal: AbortSignal | null | undefined,
): Promise<Result> {
  try {
    return await run();
  } catch (cause) {
    if (signal?.aborted) throw signal.reason ?? new DOMException('Aborted', 'AbortError');
    throw Object.assign(new TypeError(message), { cause });
  }
}
