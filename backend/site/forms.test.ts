/*
 * Tests that forms are carried out once, that outdated ones change nothing, and that refused ones
 * can be repeated. openPage gets a page's address for a member, readForm takes the fields from its
 * HTML, and send posts them as the page's script would. All tests share one backend, whose state
 * is reset before each.
 */
import { realm } from '../addresses';
import { isRecord } from '../json';
import { type Answer, startBackend } from '../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;

beforeAll(async () => {
  backend = await startBackend();
});
beforeEach(() => backend.call('POST', '/control/reset'));
afterAll(() => backend.close());

const browser = { accept: 'text/html' };

/**
 * The id goes into the address unencoded, so that "&planId=plan-flow" becomes a parameter of its
 * own.
 */
async function openPage(name: string, id: string) {
  const { bearer: headers } = await backend.signIn(name);
  const path = `${realm}/protocol/openid-connect/action-token/redir?url_id=${id}`;
  const { body } = await backend.call('GET', path, { headers });
  return `${realm}/login-actions/action-token?key=${isRecord(body) && body.actionToken}`;
}

/** The fields of the page's first form, as a browser would send them. */
async function readForm(page: string): Promise<Record<string, string>> {
  const { body } = await backend.call('GET', page, { headers: browser });
  // The s flag lets the match run over line breaks, and the lazy quantifier ends it at the first
  // closing tag. A page without a form gives no fields.
  const [form = ''] = /<form.*?<\/form>/s.exec(String(body)) ?? [];
  // Finds inputs whose value directly follows the name, as in the hidden ones. Values are not
  // unescaped.
  const fields = form.matchAll(/name="(\w+)" value="([^"]*)"/g);
  return Object.fromEntries(Array.from(fields, ([, name = '', value = '']) => [name, value]));
}

const send = (form: Record<string, string>) => backend.form('/site/actions', form);
const isDone = ({ status, body }: Answer) => status === 200 && isRecord(body) && 'replace' in body;

test('a form acts once, however often it arrives', async () => {
  const page = await openPage('pau', 'plan_management_menu');
  const resume = await readForm(page);
  // Sent together, so that the later ones arrive while the first may still be running.
  const answers = await Promise.all([send(resume), send(resume), send(resume)]);
  expect(answers.map(isDone)).toEqual([true, true, true]);

  // The page is read anew and its form has a new id, so it counts as another form and pauses the
  // plan again.
  expect(isDone(await send(await readForm(page)))).toBe(true);
  // The first form gets its kept answer. If it were carried out again, the plan would be resumed
  // and the status below would not be PAUSED.
  expect(isDone(await send(resume))).toBe(true);
  const plan = await backend.ask('pau', '{ user { planInformation { status } } }');
  expect(plan).toHaveProperty('data.user.planInformation.status', 'PAUSED');
});

test.each([
  [
    'mem',
    'purchase_details_v2&planId=plan-flow',
    'purchase_details_v2&planId=plan-peak',
    'Change to Flow',
  ],
  ['sus', 'plan_management_menu', 'pay_now', 'Pause for 30 days'],
  ['sus', 'pay_now', 'plan_management_menu', 'Nothing is due'],
])(
  '%s: what %s has shown no longer counts after %s, and the page tells how it is now',
  async (name, older, newer, truth) => {
    // Read before the newer form is sent, so that it reflects the state from before that change.
    const old = await readForm(await openPage(name, older));
    await send(await readForm(await openPage(name, newer)));
    // Taken between the two forms: the newer one has taken effect, and the old one must leave the
    // members exactly so.
    const before = (await backend.world()).members;
    const { body } = await send(old);
    const next = isRecord(body) ? String(body.replace) : '';
    expect((await backend.call('GET', next, { headers: browser })).body).toContain(truth);
    expect((await backend.world()).members).toEqual(before);
  },
);

test('a refused form may be sent again', async () => {
  const page = await openPage('mem', 'purchase_details_v2&planId=plan-flow');
  const buy = await readForm(page);
  // Without an employer the purchase is refused. After the reset the very same form must succeed,
  // which it couldn't if the refusal had been kept as its answer.
  await backend.send('PATCH', '/control/members/mem', { employerId: null });
  expect((await send(buy)).status).toBe(400);
  await backend.call('POST', '/control/reset');
  expect(isDone(await send(buy))).toBe(true);
});

test('a browser that sends a form by itself gets pages, in words', async () => {
  const resume = await readForm(await openPage('pau', 'plan_management_menu'));
  // Asking for HTML turns the JSON answer into a redirect with status 303, and a refusal into a
  // page.
  const submit = (form: Record<string, string>) => backend.form('/site/actions', form, browser);
  const done = await submit(resume);
  expect([done.status, done.headers.get('location')]).toEqual([
    303,
    expect.stringContaining('key='),
  ]);
  const buy = await readForm(await openPage('mem', 'purchase_details_v2&planId=plan-flow'));
  await backend.send('PATCH', '/control/members/mem', { employerId: null });
  const refused = expect.stringContaining('Plans come with an employer');
  expect(await submit(buy)).toMatchObject({ status: 400, body: refused });
  for (const path of ['/site/messages/none', '/site/live-class/0']) {
    const missing = await backend.call('GET', path, { headers: browser });
    expect(missing).toMatchObject({ status: 404, body: expect.stringContaining('has expired') });
  }
});
