/*
 * Checks that a requested class turns into a booked one while the member waits, even if the stream
 * is refused or breaks off, and that the screen asks again when the wait is over. The tests set
 * the seconds until the approval, send a request, wait for the countdown and then move the clock
 * on.
 */
import { expect, test } from '../../support';
import { arrive, linkTo, nextClass } from './classes';

const ride = nextClass('cadence-studio', ({ day }) => day > '2031-03-11');
/**
 * Matches the first minute of a countdown from fifteen minutes, whatever the second, so a slow
 * start doesn't fail it.
 */
const WAITING = /Waiting for approval · 14:\d\d/;

test.describe('with polling', () => {
  test.use({ flags: { sse_booking_fallback_pooling_inverval: 300 } });

  test('An approval arrives although the stream is refused', async ({ app, backend }) => {
    // 300 seconds are five minutes, so the six minutes passed below reach beyond the approval.
    await backend.member('sub', { streamSeconds: { booking: 300 } });
    await backend.fault({ match: '/watch', status: 503, times: 0 });
    await arrive(app, linkTo(ride));
    await app.press('Request a spot');
    await expect(app.seeText(WAITING)).toBeVisible();
    expect(await backend.event('sse_status')).toMatchObject({ status: 'error' });
    await app.passMinutes(6);
    await expect(app.seeText('You’re booked')).toBeVisible();
  });
});

test('A stream that the service has ended, and then fails to open, brings the approval', async ({
  app,
  backend,
  page,
}) => {
  await backend.member('sub', { streamSeconds: { booking: 300 } });
  const ended = { contentType: 'text/event-stream', body: ': open\n\n' };
  // Three connections give the four states expected below. The first gets a finished answer with
  // nothing but a comment line, so it opens and closes; the second meets the 503; the third
  // reaches the backend and opens.
  await page.route('**/booking/*/watch', (route) => route.fulfill(ended), { times: 1 });
  await backend.fault({ match: '/watch', status: 503 });
  await arrive(app, linkTo(ride));
  await app.press('Request a spot');
  await expect(app.seeText(WAITING)).toBeVisible();
  const told = async () => (await backend.events('sse_status')).map(({ status }) => status);
  await expect.poll(told).toEqual(['open', 'close', 'error', 'open']);
  await app.passMinutes(6);
  await expect(app.seeText('You’re booked')).toBeVisible();
});

test('When the partner’s time to answer is over, the screen sends one more request', async ({
  app,
  backend,
}) => {
  const asked = async () => (await backend.operations('classSlotDetailsQuery')).length;
  // An hour, so that no approval can arrive within the sixteen minutes that run the countdown to
  // zero.
  await backend.member('sub', { streamSeconds: { booking: 3600 } });
  await arrive(app, linkTo(ride));
  await app.press('Request a spot');
  await expect(app.seeText(WAITING)).toBeVisible();
  // Counted once the countdown shows, so that the reads made while opening and requesting don't
  // count as the extra one.
  const before = await asked();
  await app.passMinutes(16);
  await expect(app.seeText('Waiting for approval · 00:00')).toBeVisible();
  await expect.poll(asked).toBe(before + 1);
});
