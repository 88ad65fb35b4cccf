import type { PathHandler } from './types';

/**
 * Leads an address to the one handler that fits it best: under its longest prefix, the pattern that
 * matches furthest left, then the longest match, then the one registered first. So a link can carry
 * another address in its query without being taken for it.
 */
export function createUrlRouter() {
  const prefixes: string[] = [];
  const handlers: PathHandler[] = [];

  const prefixOf = (address: string) =>
    prefixes
      .filter((prefix) => address.startsWith(prefix))
      .reduce((longest, prefix) => (prefix.length > longest.length ? prefix : longest), '');

  function handlerOf(path: string) {
    const [best] = handlers
      .flatMap((handler) => {
        const match = handler.path.exec(path);
        return match ? [{ match, handler }] : [];
      })
      .sort((a, b) => a.match.index - b.match.index || b.match[0].length - a.match[0].length);
    return best;
  }

  return {
    addPrefix(prefix: string) {
      prefixes.push(prefix);
    },
    addHandler(handler: PathHandler) {
      handlers.push(handler);
    },
    /** The handler of an address, with what it is to be called with. */
    find(address: string) {
      const scheme = prefixOf(address);
      if (!scheme) return undefined;
      const path = address.slice(scheme.length - 1);
      const found = handlerOf(path);
      return found && { handler: found.handler, link: { scheme, path, match: found.match } };
    },
  };
}
