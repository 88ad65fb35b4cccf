/** The app tells network errors by these words, whatever the platform calls them. */
const message = 'Network request failed';

/**
 * Runs a request and gives network errors the name that the app knows. Errors in the request's form
 * must be found before, so that all that can fail here is the connection.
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
