/*
 * Runs check-in queries and mutations against a started backend, mostly to see that refusals reach
 * the right member with the right reason. The walkIn helper sends a check-in at ironworks-gym, and
 * refusal builds the answer to compare with. A fresh backend for each test keeps check-ins and
 * forms from leaking into the next one.
 */
import { startBackend } from '../../testing';
import { findPartner } from '../../world/catalogue/partners';
import { DEFAULT_CENTRE } from '../../world/town/geo';

/**
 * Selecting only the error type's field means a successful check-in gives an object without
 * extraEventParams, which fails the comparison.
 */
const REFUSAL = '... on CheckInError { extraEventParams }';
const WALK_IN = `mutation($input: CheckInWalkInInput!) { checkInWalkIn(input: $input) { ${REFUSAL} } }`;

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(() => backend.close());

/**
 * The position is DEFAULT_CENTRE, so isMocked is the only part of it that a case varies.
 */
function walkIn(member: string, productName: string, isMocked = false) {
  const partner = findPartner('ironworks-gym');
  const productId = partner?.products.find(({ name }) => name === productName)?.id;
  const input = { ...DEFAULT_CENTRE, partnerId: partner?.id, productId, isMocked, fingerprint: {} };
  return backend.ask(member, WALK_IN, { input });
}

const refusal = (field: string, restriction: string) => ({
  data: { [field]: { extraEventParams: { restriction } } },
});

// The last two cases share the member sub, which shows that the product or the mocked position
// causes the refusal, not the member.
test.each([
  ['pau', 'Gym floor', false, 'plan-paused'],
  ['sub', 'Recovery zone', false, 'not-in-plan'],
  ['sub', 'Gym floor', true, 'mocked-position'],
])('%s is refused at "%s"', async (member, product, isMocked, reason) => {
  expect(await walkIn(member, product, isMocked)).toEqual(refusal('checkInWalkIn', reason));
});

test('nobody reads or cancels the check-in of another member', async () => {
  await walkIn('sub', 'Gym floor');
  // The last check-in in the world is the one sub has just made; own then tries it by its real id
  // and must get the same not-found as for an unknown id.
  const transactionId = (await backend.world()).checkIns.at(-1)?.id;
  for (const [kind, field] of [
    ['query', 'checkInWalkInTransaction'],
    ['mutation', 'checkInCancellation'],
  ] as const) {
    const document = `${kind} { ${field}(input: { transactionId: "${transactionId}" }) { ${REFUSAL} } }`;
    expect(await backend.ask('own', document)).toEqual(refusal(field, 'not-found'));
  }
});

test('a form can’t be filled in by guessing its address', async () => {
  const before = (await backend.world()).forms;
  const answer = await backend.ask(
    'sub',
    '{ registrationForm(partnerId: "harbour-baths") { formUrl } }',
  );
  // Captures the path after the host, up to the closing quote of the JSON string, because
  // backend.form is given a path.
  const path = /http:\/\/[^/]+(\/[^"]+)/.exec(JSON.stringify(answer))?.[1] ?? '';
  const fields = { name: 'Nora', phone: '600123456' };

  // Only the last path segment, the seal, is replaced, so the partner stays valid and the 404 can
  // come only from the seal. The untouched path then adds exactly one form.
  expect((await backend.form(path.replace(/\w+$/, 'guessed'), fields)).status).toBe(404);
  expect((await backend.world()).forms).toEqual(before);
  await backend.form(path, fields);
  expect((await backend.world()).forms).toHaveLength(before.length + 1);
});
