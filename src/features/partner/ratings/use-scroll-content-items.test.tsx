/*
 * Checks paging of the reviews against a real Apollo client and cache, with a link that answers in
 * place of the server. The hook is rendered with both providers it needs, and the test counts the
 * review items it returns and the page numbers it asks for.
 */
import { ApolloClient, ApolloLink } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { delay, of } from 'rxjs';
import { store } from '@/app/store';
import { createCache } from '@/session/graphql/cache';
import { setOnlyRemoteConfig } from '@/store';
import { PER_PAGE } from './content-items';
import { useScrollContentItems } from './use-scroll-content-items';

/**
 * The page is part of each id, so reviews of different pages are not taken for duplicates or
 * merged in the cache.
 */
const reviewsOn = (page: number) =>
  Array.from({ length: PER_PAGE }, (_, place) => ({
    __typename: 'PartnerReview',
    id: `${page}-${place}`,
    createdAt: '2031-03-11',
    review: 'Good',
    score: 5,
  }));

test('a scroll between the answer and its drawing does not lose the page', async () => {
  // Without this switch the hook skips the reviews query and no page would be asked for.
  store.dispatch(setOnlyRemoteConfig({ key: 'enablePartnerReviewsListReviews', value: true }));
  const asked: number[] = [];
  // The rating is answered at once and is not recorded; the delay of 20 ms leaves the reviews
  // pending for a moment, as on a network.
  const link = new ApolloLink(({ operationName, variables }) => {
    if (operationName === 'partnerRating') return of({ data: { partner: null } });
    asked.push(variables.page);
    return of({ data: { partnerReviews: reviewsOn(variables.page) } }).pipe(delay(20));
  });
  const client = new ApolloClient({ link, cache: createCache() });
  const { result } = renderHook(() => useScrollContentItems('gym'), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ApolloProvider client={client}>
        <Provider store={store}>{children}</Provider>
      </ApolloProvider>
    ),
  });
  const shown = () => result.current.data.filter(({ kind }) => kind === 'review').length;
  await waitFor(() => expect(shown()).toBe(PER_PAGE));

  // Both calls go through the function of one render, which still sees the first page as its list.
  // The second must return without a request.
  const { onEndReached } = result.current;
  await act(async () => {
    await onEndReached();
    await onEndReached();
  });
  await waitFor(() => expect(shown()).toBe(2 * PER_PAGE));
  // Reads the function anew: it now sees two pages and asks for page 3, which proves that the
  // guard has opened again.
  await act(() => result.current.onEndReached());
  expect(asked).toEqual([1, 2, 3]);
});
