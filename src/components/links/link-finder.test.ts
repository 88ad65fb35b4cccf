/*
 * Runs link finders over sample texts and compares the addresses found, in order.
 */
import { createLinkFinder } from './link-finder';

test.each([
  ['See https://a.example/x?y=1#z, then go.', {}, ['https://a.example/x?y=1#z']],
  ['(at https://a.example/x_(y)).', {}, ['https://a.example/x_(y)']],
  [
    'Write to ana.b@studio.com.br or studio.de!',
    {},
    ['mailto:ana.b@studio.com.br', 'https://studio.de'],
  ],
  ['Open daily.Bring a towel.Items cost 3.50', {}, []],
  ['Starts on //bold.message.', {}, ['//bold.message']],
  ['//studio.com or www.studio.yoga', { protocolRelative: false }, ['https://www.studio.yoga']],
  [
    'APP://peak-hours, https://a.com, a.com',
    { schemes: ['app'], bare: false },
    ['APP://peak-hours'],
  ],
  ['app: none, javascript://a.com/x', { schemes: ['app'] }, []],
])('finds the links of "%s"', (text, options, urls) => {
  expect(createLinkFinder(options)(text).map(({ url }) => url)).toEqual(urls);
});
