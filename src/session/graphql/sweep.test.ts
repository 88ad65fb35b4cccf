import { parse } from 'graphql';
import { createCache } from './cache';

const query = parse('query search($text: String) { exploreWidgetsV2(text: $text) { title } }');

it('sweeps old searches away, but for the latest and the one on show, and wakes nobody', () => {
  const cache = createCache();
  const texts = [...'abcdefgh'];
  for (const text of texts) {
    cache.writeQuery({ query, variables: { text }, data: { exploreWidgetsV2: { title: text } } });
  }
  const watch = (text: string, callback: () => void) =>
    cache.watch({ query, variables: { text }, optimistic: true, immediate: true, callback });
  const onShow = jest.fn();
  watch('a', onShow);
  const leave = watch('b', () => {});
  leave();

  cache.sweep();

  const kept = texts.filter((text) => cache.readQuery({ query, variables: { text } }));
  expect(kept.join('')).toBe('adefgh');
  expect(onShow).toHaveBeenCalledTimes(1);
});

it('hands the client the same document after a sweep, since the client keeps each one it gets', () => {
  const cache = createCache();
  const before = cache.transformDocument(query);

  cache.sweep();

  expect(cache.transformDocument(query)).toBe(before);
});
