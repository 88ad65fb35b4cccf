import type { PathHandler } from './types';

/**
 * Finds the handler of an address. Of several matching patterns it takes the one under the longest
 * prefix, then the match furthest left, then the longest match, then the first registered. So an
 * address in the query of a link is not taken for the link itself.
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
    /** The handler of an address, and the argument for its callback. */
    find(address: string) {
      const scheme = prefixOf(address);
      if (!scheme) return undefined;
      const path = address.slice(scheme.length - 1);
      const found = handlerOf(path);
      return found && { handler: found.handler, link: { scheme, path, match: found.match } };
    },
  };
}
