/*
 * Signs a member in and asks for completions of half-typed words in three languages. The first
 * completion must be an activity whose name is in the language of the `accept-language` header.
 */
import { startBackend } from '../../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

it.each([
  ['en-GB', 'swim', 'swimming'],
  ['de', 'schwi', 'Schwimmen'],
  ['pt-BR', 'natac', 'Natação'],
])('completes an activity in %s', async (language, typed, content) => {
  const { bearer } = await backend.signIn('sub');
  const { body } = await backend.call('GET', `/autocomplete/v2/autocomplete?text=${typed}`, {
    headers: { ...bearer, 'accept-language': language },
  });
  expect(body).toHaveProperty('completions.0', { content, type: 'activity' });
});
