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
    error: () => Math.abs(realTime() - clock.serviceNow()),
  };
}

test.each([
  ['right', 0, 0],
  ['5 seconds fast', 5000, 1000],
  ['5 seconds slow', -5000, 1000],
  ['7 minutes fast', 420_000, 1000],
  ['7 minutes slow', -420_000, 1000],
])('with a phone whose clock is %s it is right to a second', (_, ahead, tolerated) => {
  clockAhead = ahead;
  const { ask, error } = start();
  for (const takesMs of [8000, 100, 100]) ask(takesMs);
  expect(error()).toBeLessThanOrEqual(tolerated);
});

test('it survives a phone that sleeps, and one whose clock is set while the app runs', () => {
  const { ask, error } = start();
  ask();
  pass(3_600_000);
  asleep = 3_600_000;
  expect(error()).toBe(0);

  ask();
  clockAhead = -420_000;
  pass(5000);
  ask();
  clockAhead = -840_000;
  const before = error();
  pass(5000);
  expect(error()).toBe(before);

  clockAhead = 0;
  ask();
  expect(error()).toBeLessThan(1100);
});

test('an answer without a readable date teaches nothing', () => {
  clockAhead = 5000;
  const { learnServiceTime, error } = start();
  for (const date of [null, '', 'soon']) learnServiceTime(date, 0);
  expect(error()).toBe(5000);
});
