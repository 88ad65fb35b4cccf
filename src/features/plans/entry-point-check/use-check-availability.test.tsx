/*
 * Tests how the availability answer changes the dots in the store, and that a followed dot stays
 * away. `check` runs the hook with an Apollo link that leaves requests open, so a test can compare
 * the flags before and after it answers. The tests share the app's store, which is reset before
 * each one; stored marks survive that reset, and the last test relies on this.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { Observable, type Observer } from 'rxjs';
import { store } from '@/app/store';
import { UserContext } from '@/session/user-provider';
import { resetState } from '@/store';
import { fmNewEntryPointAvailable, fmShowFamilyMemberDot } from '../family-member-slice';
import { markFamilyMemberDotSeen, useFamilyMemberDot } from './family-member-dot';
import { useCheckFamilyMemberNewEntryPointAvailability } from './use-check-availability';

const allDots = { profile: true, settings: true, section: true };
const noDots = { profile: false, settings: false, section: false };

/**
 * Lists the concrete types behind the abstract one, the same two that the query in documents.ts
 * has fragments for.
 */
const possibleTypes = {
  FamilyMemberNewEntryPointAvailability: [
    'FamilyMemberNewEntryPointAvailabilityResponse',
    'FamilyMemberError',
  ],
};

const availability = (newEntryPointAvailable: boolean) => ({
  __typename: 'FamilyMemberNewEntryPointAvailabilityResponse',
  newEntryPointAvailable,
});

/**
 * Returns the observers of the requests sent, so the array's length is the number of requests and
 * a test answers through an entry. Each call has its own client and empty cache, so no earlier
 * answer can replace a request.
 */
function check(eligibilityType: 'ASSOCIATE' | 'FAMILY_MEMBER') {
  const waiting: Observer<ApolloLink.Result>[] = [];
  // `void` discards the number that push returns, because a subscriber function may return only a
  // teardown.
  const link = new ApolloLink(() => new Observable((observer) => void waiting.push(observer)));
  const client = new ApolloClient({ link, cache: new InMemoryCache({ possibleTypes }) });
  const user = {
    user: { planInformation: { eligibilityType } },
    userHasPlan: true,
    userHasAssociation: true,
    loading: false,
    error: undefined,
    refetch: () => {},
  };
  renderHook(useCheckFamilyMemberNewEntryPointAvailability, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ApolloProvider client={client}>
        <Provider store={store}>
          <UserContext value={user}>{children}</UserContext>
        </Provider>
      </ApolloProvider>
    ),
  });
  return waiting;
}

/**
 * Reads the store anew on each call, so it can be compared before and after an answer.
 */
const flags = () => [
  fmShowFamilyMemberDot(store.getState()),
  fmNewEntryPointAvailable(store.getState()),
];

beforeEach(() => {
  store.dispatch(resetState());
});

// A row holds the title's ending, the answer, the expected dots and the expected availability. An
// error has to end like a refusal.
test.each([
  ['is offered it', availability(true), allDots, true],
  ['is not offered it', availability(false), noDots, false],
  ['gets an error', { __typename: 'FamilyMemberError', message: 'No' }, noDots, false],
])('the dots wait for the answer of a member who %s', async (_, answer, dots, isAvailable) => {
  const [request] = check('ASSOCIATE');
  // While the request is open, all dots are set but the entry point isn't available yet.
  expect(flags()).toEqual([allDots, false]);
  // The asynchronous `act` lets the answer pass through Apollo and the hook before the flags are
  // read.
  await act(async () => {
    request?.next({ data: { familyMemberNewEntryPointAvailability: answer } });
    request?.complete();
  });
  expect(flags()).toEqual([dots, isAvailable]);
});

// Nothing is awaited here: the dots must be gone as soon as the hook has rendered, without an
// answer.
test('a family member sees no dots, and no request is sent', () => {
  expect(check('FAMILY_MEMBER')).toHaveLength(0);
  expect(flags()).toEqual([noDots, false]);
});

// Following 'section' turns [true, true] into [false, true]. The reset plays the next start: it
// clears the store's own flag, so only the stored mark still hides the dot.
test('a dot that was followed stays away after the next start, the others do not', () => {
  // Mounts the hooks afresh on each call, so that every reading starts from the store and the
  // storage.
  const dots = () =>
    renderHook(() => [useFamilyMemberDot('section'), useFamilyMemberDot('profile')], {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    }).result.current;
  expect(dots()).toEqual([true, true]);
  markFamilyMemberDotSeen('section');
  expect(dots()).toEqual([false, true]);
  store.dispatch(resetState());
  expect(dots()).toEqual([false, true]);
});
