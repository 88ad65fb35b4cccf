import { addParams, getParams } from '.';

test.each<[string, Record<string, string>]>([
  ['vantora://explore?query=yoga%20class&origin=mkt', { query: 'yoga class', origin: 'mkt' }],
  ['/explore?discount=50%&empty=&flag', { discount: '50%', empty: '', flag: '' }],
  ['/a?next=/b?c=d#hash', { next: '/b?c=d' }],
  ['/a?id=1&id=2&&', { id: '1' }],
  ['/a', {}],
])('reads %s', (address, params) => {
  expect(getParams(address)).toEqual(params);
});

const position = { location: '-23.5,-46.6', plan: undefined, page: 2 };

test.each([
  ['https://a.test/x', 'https://a.test/x?location=-23.5%2C-46.6&page=2'],
  ['https://a.test/x?b=1#top', 'https://a.test/x?b=1&location=-23.5%2C-46.6&page=2#top'],
  ['https://a.test/x?page=1&b=%7e&page=3', 'https://a.test/x?page=2&b=%7e&location=-23.5%2C-46.6'],
  // Another way to write the same values is no reason to load a page again.
  [
    'https://a.test/x?location=-23.5,-46.6&page=2&q=a+b',
    'https://a.test/x?location=-23.5,-46.6&page=2&q=a+b',
  ],
])('adds to %s', (address, result) => {
  expect(addParams(address, position)).toBe(result);
  expect(addParams(result, position)).toBe(result);
});
