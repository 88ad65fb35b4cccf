/*
 * Keeps the data of a scope apart from the methods that callers get to change it. `scopeOf` writes
 * straight into the record it is given, so changes show in reports made while that record is
 * current.
 */
import type { ErrorScope } from './types';

/** Data that is added to the following reports. */
export interface ScopeData {
  tags: Record<string, string>;
  contexts: Record<string, Record<string, unknown>>;
  extra: Record<string, unknown>;
}

export const emptyScope = (): ScopeData => ({ tags: {}, contexts: {}, extra: {} });

/**
 * Adding or removing a name in the copy leaves the original alone, but the context records
 * themselves are shared.
 */
export const copyScope = ({ tags, contexts, extra }: ScopeData): ScopeData => ({
  tags: { ...tags },
  contexts: { ...contexts },
  extra: { ...extra },
});

export const scopeOf = (data: ScopeData): ErrorScope => ({
  setTag(name, value) {
    data.tags[name] = value;
  },
  setContext(name, context) {
    if (context) data.contexts[name] = context;
    else delete data.contexts[name];
  },
  getContext: (name) => data.contexts[name],
});
