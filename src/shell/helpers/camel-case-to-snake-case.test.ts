/*
 * Checks that capitals in a row stay one word, but "APlan" becomes two.
 */
import { camelCaseToSnakeCase } from './camel-case-to-snake-case';

test.each([
  ['FindAPlan', 'find_a_plan'],
  ['WhatsNextV2', 'whats_next_v2'],
  ['ClaimFES', 'claim_fes'],
])('events call the route %s %s', (route, screen) => {
  expect(camelCaseToSnakeCase(route)).toBe(screen);
});
