/*
 * Checks that the plan pages offer just those changes that the backend then accepts. Each case
 * puts a member into a state, collects the forms from the pages and their steps, and sends each
 * form to a freshly arranged world. The accepted labels must equal the expected list. Afterwards
 * the changes that were not offered are sent as well, and the subscription must stay the same.
 */
import { realm } from '../../addresses';
import { isRecord, type Json, type JsonRecord } from '../../json';
import { startBackend } from '../../testing';
import { DAY } from '../../world/local-time';
import { plans } from '../../world/plans';
import type { SeededName } from '../../world/seed/members';

/**
 * One backend serves all tests, so each test resets its world before it starts.
 */
let backend: Awaited<ReturnType<typeof startBackend>>;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

/**
 * An entry may carry more parameters after its id. They go into the address unescaped, so
 * `partner_id` arrives as a parameter of its own.
 */
const PAGES = [
  'plan_management_menu',
  'plan_management_partner_coverage&partner_id=linden-yoga-loft',
  'pay_now',
  'resume_subscription',
  'undo_cancel_subscription',
];

/**
 * Signs the member in and trades the page id for the token that the page and its forms need as
 * `key`. A body that isn't a record gives an empty key.
 */
async function keyOf(name: string, id: string) {
  const { bearer: headers } = await backend.signIn(name);
  const path = `${realm}/protocol/openid-connect/action-token/redir?url_id=${id}`;
  const { body } = await backend.call('GET', path, { headers });
  return isRecord(body) ? String(body.actionToken) : '';
}

const plan = (subscription: Record<string, Json>) => ({ subscription });
/**
 * Taken once, so arranging a case again patches in the same dates. The forms carry a mark of the
 * subscription, which changes with its dates.
 */
const at = Date.now();
/**
 * Counts in days from `at`: `ends(9)` lies nine days ahead, and `ends(-1)` is already over.
 */
const ends = (days: number, canBeUndone = true) => ({
  cancellation: { at: at + days * DAY, canBeUndone },
});
const left = {
  eligibility: 'FORMER_EMPLOYEE_ASSOCIATE',
  employerId: null,
  formerEmployerId: 'harbour-rail',
};

/**
 * The labels for a member on Peak. The family member is on another plan and so has a list of their
 * own.
 */
const others = ['Change to Flow', 'Change to Stride', 'Change to Summit'];

interface Case {
  name: SeededName;
  changes?: JsonRecord;
  /** Whether the plan holder removes the member from the family. */
  isRemoved?: boolean;
  /**
   * In alphabetical order, because the accepted labels are sorted before they are compared.
   */
  offers: string[];
}

/**
 * An empty list means that no form may appear at all, even on steps opened by their address.
 * Paused and suspended members keep the way to cancel but can't change to another plan.
 */
const cases: Record<string, Case> = {
  'with a plan': { name: 'sub', offers: ['Cancel my plan', ...others, 'Pause for 30 days'] },
  'who has cancelled': {
    name: 'sub',
    changes: plan(ends(9)),
    offers: [...others, 'Keep my plan'],
  },
  'whose plan ends for good': { name: 'sub', changes: plan(ends(9, false)), offers: [] },
  'whose pause is near': {
    name: 'sub',
    changes: plan({ pause: { from: at + DAY, until: at + 9 * DAY } }),
    offers: ['Cancel my plan', ...others, 'Resume my plan'],
  },
  'whose plan gets smaller': {
    name: 'sub',
    changes: plan({ downgrade: { planId: 'plan-stride', at: at + 9 * DAY } }),
    offers: ['Cancel my plan', ...others, 'Stay on this plan'],
  },
  'who is paused': { name: 'pau', offers: ['Cancel my plan', 'Resume my plan'] },
  'who is suspended': { name: 'sus', offers: ['Cancel my plan', 'Pay now'] },
  'who is suspended for fraud': {
    name: 'sus',
    changes: plan({ suspension: { at, reason: 'FRAUD' } }),
    offers: [],
  },
  'who left the employer': {
    name: 'sub',
    changes: { ...left, ...plan(ends(9)) },
    offers: [...others, 'Keep my plan'],
  },
  'in a family': {
    name: 'fam',
    offers: [
      'Cancel my plan',
      'Change to Peak',
      'Change to Stride',
      'Change to Summit',
      'Pause for 30 days',
    ],
  },
  'removed from a family': { name: 'fam', isRemoved: true, offers: [] },
  'removed, and whose plan has ended': {
    name: 'fam',
    isRemoved: true,
    changes: plan(ends(-1)),
    offers: [],
  },
  'with apps only': { name: 'nut', offers: [] },
  'with apps only, whose pause runs': {
    name: 'nut',
    changes: plan({ pause: { from: at - DAY, until: at + 9 * DAY } }),
    offers: ['Resume my plan'],
  },
  'without an employer': { name: 'ine', offers: [] },
};

/**
 * Keys are the values of the form field `change`, and must match those that the plan page knows.
 */
const labels = {
  pause: 'Pause for 30 days',
  resume: 'Resume my plan',
  pay: 'Pay now',
  keep: 'Keep my plan',
  stay: 'Stay on this plan',
  cancel: 'Cancel my plan',
};

/**
 * The buttons of a page, of all steps that it leads to and of those that somebody finds by their
 * address, with the fields they send.
 */
async function formsOf(key: string) {
  // Keyed by label, so a button that appears on several steps is kept once, with the fields read
  // last.
  const forms = new Map<string, Record<string, string>>();
  // Starts with steps that the page may not link to, such as `cancel=1` for a plan that can't be
  // cancelled.
  const steps = new Set(['', 'cancel=1', ...plans.map(({ id }) => `plan=${id}`)]);
  for (const step of steps) {
    const address = `${realm}/login-actions/action-token?${step}&key=${key}`;
    const { body } = await backend.call('GET', address, { headers: { accept: 'text/html' } });
    const page = String(body);
    // A loop over a Set also visits entries added on the way, and a known step is not added twice.
    // The crawl therefore ends once no page links to a new step.
    for (const [, next = ''] of page.matchAll(/action-token\?(\w+=[\w-]+)&/g)) steps.add(next);
    // The lazy match ends at the first closing tag, so two forms on a page stay apart, and the `s`
    // flag lets a form span lines.
    for (const [form] of page.matchAll(/<form.*?<\/form>/gs)) {
      const [, label = ''] = /<button.*?>(.*?)<\/button>/s.exec(form) ?? [];
      // Finds a field only if `value` directly follows `name`.
      const fields = form.matchAll(/name="(\w+)" value="([^"]*)"/g);
      forms.set(label, Object.fromEntries(Array.from(fields, ([, n = '', v = '']) => [n, v])));
    }
  }
  return forms;
}

test.each(Object.entries(cases))(
  'a member %s is offered what is then accepted, and nothing else',
  async (_, { name, changes = {}, isRemoved, offers }) => {
    // The order matters: the reset would undo the other two steps, and the changes have to reach a
    // member who has already left the family.
    async function arrange() {
      await backend.call('POST', '/control/reset');
      if (isRemoved) {
        const { members } = await backend.world();
        const remove = members.find(({ handle }) => handle === name)?.id ?? '';
        await backend.form('/site/actions', { key: await keyOf('sub', 'family_member'), remove });
      }
      await backend.send('PATCH', `/control/members/${name}`, changes);
    }
    await arrange();
    const accepted = new Set<string>();
    for (const id of PAGES) {
      for (const [label, fields] of await formsOf(await keyOf(name, id))) {
        const { body } = await backend.form('/site/actions', fields);
        // The label stands on both sides so that a failure names the button.
        expect([label, body]).toEqual([label, { replace: expect.any(String) }]);
        accepted.add(label);
        // An accepted form has changed the plan, while the remaining forms were read from the plan
        // as arranged.
        await arrange();
      }
    }
    expect([...accepted].sort()).toEqual(offers);

    const planNow = async () =>
      (await backend.world()).members.find(({ handle }) => handle === name)?.subscription;
    const before = await planNow();
    const key = await keyOf(name, 'plan_management_menu');
    for (const [change, label] of Object.entries(labels)) {
      // Sent without `seen`, so the request isn't turned away as out of date and reaches the test
      // of whether the change is offered.
      if (!accepted.has(label)) await backend.form('/site/actions', { key, change });
    }
    expect(await planNow()).toEqual(before);
  },
);

// A partner in the address normally brings all plans into the list, but not for a member with apps
// only.
test('a member with apps only sees no plan that has gyms', async () => {
  await backend.call('POST', '/control/reset');
  const key = await keyOf('nut', 'plan_management_partner_coverage&partner_id=willow-house');
  const address = `${realm}/login-actions/action-token?key=${key}`;
  const { body } = await backend.call('GET', address, { headers: { accept: 'text/html' } });
  expect(body).toContain('without gyms and classes');
  expect(body).not.toContain('See Summit');
});
