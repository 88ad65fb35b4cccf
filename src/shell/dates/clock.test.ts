const START = Date.parse('2031-03-12T08:00:00.250Z');

let passed = 0;
let clockAhead = 0;
let asleep = 0;

const realTime = () => START + passed;
const pass = (ms: number) => {
  passed += ms;
};

beforeEach(() => {
  jest.resetModules();
  [passed, clockAhead, asleep] = [0, 0, 0];
  jest.spyOn(Date, 'now').mockImplementation(() => realTime() + clockAhead);
  jest.spyOn(performance, 'now').mockImplementation(() => passed - asleep);
});

/** The app's clock, freshly started. It asks the service, whose answers take this long. */
function start() {
  const clock = jest.requireActual<typeof import('./clock')>('./clock');
  return {
    ...clock,
    ask(takesMs = 100) {
      const askedAt = clock.serviceNow();
      pass(takesMs / 2);
      const date = new Date(realTime()).toUTCString();
      pass(takesMs / 2);
      clock.learnServiceTime(date, askedAt);
    },
    lateness: () => realTime() - clock.serviceNow(),
  };
}

test.each([
  ['right', 0],
  ['5 seconds fast', 5000],
  ['5 seconds slow', -5000],
  ['half a second fast', 500],
  ['7 minutes fast', 420_000],
  ['7 minutes slow', -420_000],
])('with a phone whose clock is %s it is up to a second late, and never early', (_, ahead) => {
  clockAhead = ahead;
  const { ask, lateness } = start();
  ask();
  expect(lateness()).toBeGreaterThanOrEqual(0);
  expect(lateness()).toBeLessThan(1100);
  pass(700);
  ask();
  expect(lateness()).toBeLessThan(200);
});

test('it survives a phone that sleeps, and one whose clock is set while the app runs', () => {
  const { ask, lateness } = start();
  ask();
  const before = lateness();
  pass(3_600_000);
  asleep = 3_600_000;
  expect(lateness()).toBe(before);

  clockAhead = -420_000;
  pass(1000);
  ask();
  expect(lateness()).toBeLessThan(1100);
  clockAhead = -840_000;
  const slow = lateness();
  pass(5000);
  expect(lateness()).toBe(slow);

  clockAhead = 0;
  ask();
  expect(lateness()).toBeGreaterThanOrEqual(0);
  expect(lateness()).toBeLessThan(1100);
});

test('an answer without a readable date teaches nothing', () => {
  clockAhead = 5000;
  const { learnServiceTime, lateness } = start();
  for (const date of [null, '', 'soon']) learnServiceTime(date, 0);
  expect(lateness()).toBe(-5000);
});
