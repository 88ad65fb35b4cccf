import { type App, expect } from '../../support';
import { letDeskConfirm, requestCheckIn, standAtDoor } from '../checkin/door';

/** The month's first visit, and then the app opened anew with these settings. */
export async function afterVisit(app: App, flags: Record<string, unknown>) {
  await standAtDoor(app);
  await requestCheckIn(app);
  await letDeskConfirm(app);
  await app.backend.flags(flags);
  await app.open();
}

/** A layer left over the tab would take the press. */
export async function expectTabToAnswer(app: App) {
  await app.backend.screen('Attendance');
  await expect(app.see('attendance-screen')).toBeVisible();
  await app.see('TabItem2').click({ trial: true });
}
