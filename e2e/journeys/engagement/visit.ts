import { type App, expect } from '../../support';
import { letDeskConfirm, requestCheckIn, standAtDoor } from '../checkin/door';

/** Makes the month's first visit, and opens the app again with these settings. */
export async function afterVisit(app: App, flags: Record<string, unknown>) {
  await standAtDoor(app);
  await requestCheckIn(app);
  await letDeskConfirm(app);
  await app.backend.flags(flags);
  await app.open();
}

/** Checks that no invisible screen covers the tab. */
export async function expectTabToAnswer(app: App) {
  await app.backend.screen('Attendance');
  await expect(app.see('attendance-screen')).toBeVisible();
  await app.see('TabItem2').click({ trial: true });
}
