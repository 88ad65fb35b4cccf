import {
  type FieldPolicy,
  isReference,
  type Reference,
  type StoreObject,
} from '@apollo/client/cache';

type Item = Reference | StoreObject;

interface PagePaginationOptions {
  /** The arguments that select the list, without the page number. */
  keyArgs: string[];
  /** If the first page has changed, the stored later pages are removed. */
  clearIfFirstPageDifferent?: boolean;
}

function isSame(a: Item | undefined, b: Item | undefined) {
  return isReference(a) && isReference(b) ? a.__ref === b.__ref : a === b;
}

/** Joins the pages of a list in their order. */
export function pagePagination({
  keyArgs,
  clearIfFirstPageDifferent = false,
}: PagePaginationOptions): FieldPolicy<readonly Item[] | null> {
  return {
    keyArgs,
    merge(existing, incoming, { args }) {
      if (!existing || !incoming) return incoming;
      const { page = 1, perPage = incoming.length } = args ?? {};
      const start = (page - 1) * perPage;
      const end = start + Math.max(perPage, incoming.length);
      const previous = existing.slice(start, end);
      const isUnchanged =
        previous.length === incoming.length &&
        incoming.every((item, index) => isSame(item, previous[index]));
      if (page === 1 && clearIfFirstPageDifferent && !isUnchanged) return incoming;
      return [...existing.slice(0, start), ...incoming, ...existing.slice(end)];
    },
  };
}
