/*
 * Takes the connection or the service away at a chosen moment of a walk-in check-in and looks at
 * what the ticket still shows. Each journey gets its ticket to pending with standAtDoor and
 * requestCheckIn. letDeskConfirm moves the clock past the desk's five minutes, so it can only
 * follow the request.
 */
import { expect, test } from '../../support';
import { letDeskConfirm, requestCheckIn, standAtDoor } from './door';

test('A ticket that was closed stays at hand without a connection, code included', async ({
  app,
  backend,
  context,
}) => {
  await standAtDoor(app);
  await backend.operation('attendanceCheckinBooking');
  await requestCheckIn(app);
  const code = await app.see('integration-code').innerText();
  await context.setOffline(true);
  await app.see('check-in-steps-close').click();
  const ticket = app.see('CheckInTicket');
  await expect(ticket).toContainText('In progress');
  await app.press('See details');
  await expect(app.see('integration-code')).toHaveText(code);

  // The line is back only while the desk's answer comes in. It is cut again before closing, so the
  // tab has to show "Completed" from what the app already holds.
  await context.setOffline(false);
  await letDeskConfirm(app);
  await context.setOffline(true);
  await app.see('check-in-steps-close').click();
  await expect(ticket).toContainText('Completed');
  await expect(app.seeText('Ready to check in?')).toHaveCount(0);
});

test('A cancelled check-in is gone from the tab, whatever the line does', async ({
  app,
  backend,
}) => {
  await standAtDoor(app);
  await requestCheckIn(app);
  await app.see('check-in-steps-close').click();
  await expect(app.see('CheckInTicket')).toContainText('In progress');
  await app.press('See details');
  // Set once the ticket is open again, so the tab can't learn of the cancellation by asking for
  // its list.
  await backend.fault({ match: 'attendanceCheckinBooking', status: 500, times: 0 });
  await app.see('check-in-cancel').click();
  await app.press('Yes, cancel check-in');
  await app.press('Back to check-in');
  await expect(app.see('attendance-screen')).toBeVisible();
  await expect(app.see('CheckInTicket')).toHaveCount(0);
});

test('The desk’s answer arrives, although the service fails as it comes', async ({
  app,
  backend,
}) => {
  await standAtDoor(app);
  await requestCheckIn(app);
  await backend.fault({ match: 'checkInWalkInTransaction', status: 503, times: 6 });
  await letDeskConfirm(app);
});

test('A ticket hears of the desk after the service has restarted', async ({ app, backend }) => {
  await backend.fault({ match: '/watch', status: 503, times: 2 });
  await standAtDoor(app);
  await requestCheckIn(app);
  // Both refused attempts have to be on record before the desk answers.
  await expect.poll(() => backend.events('sse_status')).toHaveLength(2);
  await letDeskConfirm(app);
});
