import type { NavigationState, PartialState } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { client } from '@/app/client';
import { possibleTypes } from '@/session/graphql/cache';
import { fieldsOf, isRecord } from '@/shell/helpers';
import { NavigationService } from '@/shell/navigation-service';
import { changeAnswers } from './network';

/** A detail of an answer that the service leaves out, or gives a kind that is newer than the app. */
export interface Gap {
  operation: string;
  /** The entries of a list share theirs, one for each of their kinds. */
  path: string;
  says: 'null' | 'none' | 'newer';
}

const NEWER = 'NEWER_KIND';
const kindsInUnions = new Set(Object.values(possibleTypes).flat());
const kindOf = (value: unknown) => String(fieldsOf(value).__typename ?? '');
const isKind = (value: unknown) => typeof value === 'string' && /^[A-Z][A-Z_]+$/.test(value);

/** A copy in which each value is replaced by what `at` returns for it. */
function copyWith(
  value: unknown,
  at: (path: string, value: unknown) => unknown,
  path = '',
): unknown {
  const found = at(path, value);
  if (found !== value) return found;
  if (Array.isArray(value))
    return value.map((entry) => copyWith(entry, at, `${path}[${kindOf(entry)}]`));
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) =>
      name === '__typename' ? [name, inner] : [name, copyWith(inner, at, `${path}.${name}`)],
    ),
  );
}

function gapsIn(operation: string, data: unknown): Gap[] {
  const gaps = new Map<string, Gap>();
  const add = (path: string, says: Gap['says']) =>
    gaps.set(`${path} ${says}`, { operation, path, says });
  copyWith(data, (path, value) => {
    if (path === '' || value === null) return value;
    add(path, 'null');
    if (Array.isArray(value) && value.length > 0) add(path, 'none');
    if (isKind(value) || kindsInUnions.has(kindOf(value))) add(path, 'newer');
    return value;
  });
  return [...gaps.values()];
}

function said(value: unknown, says: Gap['says']) {
  if (says === 'null') return null;
  if (says === 'none') return [];
  return isRecord(value) ? { ...value, __typename: NEWER } : NEWER;
}

/** From now on the service's answers have this gap, or none. */
export const leaveOut = (gap?: Gap) =>
  changeAnswers((operation, data) =>
    operation === gap?.operation
      ? copyWith(data, (path, value) => (path === gap.path ? said(value, gap.says) : value))
      : data,
  );

/** All gaps that the answers may have which the app gets during `work`. */
export async function gapsDuring(work: () => Promise<unknown>): Promise<Gap[]> {
  const answers = new Map<string, unknown>();
  changeAnswers((operation, data) => {
    answers.set(operation, data);
    return data;
  });
  await work();
  leaveOut();
  return [...answers].flatMap(([operation, data]) => gapsIn(operation, data));
}

/** The same state with another key for the screen on show, so that it is mounted anew. */
function withNewKey<State extends NavigationState | PartialState<NavigationState>>(
  state: State,
  key: string,
): State {
  const routes = state.routes.map((route, position) => {
    if (position !== (state.index ?? state.routes.length - 1)) return route;
    return route.state ? { ...route, state: withNewKey(route.state, key) } : { ...route, key };
  });
  return { ...state, routes };
}

let mounts = 0;

/** Mounts the screen on show anew, and forgets all answers so far. */
export async function openAnew() {
  const ref = NavigationService.getRef();
  const state = ref?.getRootState();
  if (!state) throw new Error('No screen is on show');
  mounts += 1;
  await act(async () => {
    await client.clearStore();
    ref?.resetRoot(withNewKey(state, `anew-${mounts}`));
  });
}
