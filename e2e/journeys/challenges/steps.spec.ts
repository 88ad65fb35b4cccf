/*
 * Checks how steps get from the phone's step store to a challenge's ranking, and when they must
 * not be read or sent. A fake device supplies the steps and records what the app asks of it, while
 * the backend records the uploads. Most checks compare those two records with the ranking on the
 * page. The device is set before the action that reads it, and a return to the app triggers the
 * next sync.
 */
import { deviceRequests, expect, minutesUntil, setFakeDevice, test } from '../../support';
import { MORNING } from '../checkin/door';
import { ids, linkTo, passHealthScreens, playConsentDialog, quickSync } from './support';

test.use({ showcase: true });

// Steps count from a challenge's first day on, so no new round may begin during a journey.
test.beforeEach(async ({ app, backend }) => {
  // The backend's clock is shifted to the same morning that the app is set to below, so both agree
  // on which day it is.
  await backend.reset({ showcase: true, offsetMinutes: minutesUntil(MORNING) });
  await backend.flags(quickSync);
  await app.setTime(MORNING);
});

test('Steps count once however often they are sent, also after a failed upload', async ({
  app,
  backend,
  page,
}) => {
  // The steps entered by hand must not count: 21,000 is 21 days at 1,000, and a single day of the
  // other 50,000 would already exceed it.
  await setFakeDevice(page, { stepsPerDay: 1000, manualStepsPerDay: 50_000 });
  await app.signIn('own', linkTo(ids.thousand));
  await app.press('Join challenge');
  await passHealthScreens(app);
  await expect(app.seeText(/Your steps since then count/)).toBeVisible();
  await app.press('OK');
  await expect(app.see('own-ranking')).toContainText('21,000 steps');

  await setFakeDevice(page, { stepsPerDay: 2000 });
  await backend.fault({ match: 'saveHealthData', status: 500, times: 0 });
  await app.comeBack();
  await expect(app.seeText('Couldn’t sync. Pull down to try again.')).toBeVisible();
  await backend.clearFaults();
  await app.comeBack();
  // The new total replaces the old one: 21 days at 2,000 are 42,000, where adding both uploads
  // would give 63,000. Syncing after the switch of account below must leave it at that.
  await expect(app.see('own-ranking')).toContainText('42,000 steps');

  await app.press('Switch');
  await expect(app.see('googleFitWidget')).toContainText('robin.at.work@example.com');
  await app.comeBack();
  await expect(app.seeText('Your steps are synced')).toBeVisible();
  await expect(app.see('own-ranking')).toContainText('42,000 steps');
});

test('Without the step store nobody joins, and without consent nothing is read', async ({
  app,
  backend,
  page,
}) => {
  await setFakeDevice(page, { steps: 'missing' });
  await app.signIn('own', linkTo(ids.thousand));
  await app.press('Join challenge');
  await expect(app.see('downloadContainer')).toBeVisible();
  expect(await backend.operations('joinInChallenge')).toEqual([]);
  await page.goBack();

  // With the store present but access refused, the member can get past the health screens, yet no
  // steps are read or uploaded.
  await setFakeDevice(page, { steps: 'refused' });
  await app.press('Join challenge');
  await passHealthScreens(app);
  await app.press('OK');
  await expect(app.see('share-health-data-notice')).toBeVisible();
  expect(await deviceRequests(page)).not.toContain('steps-read');
  expect(await backend.operations('saveHealthData')).toEqual([]);
});

test('After the access to the steps is withdrawn, the app asks once and reads no more steps', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('own', linkTo(ids.thousand));
  await app.press('Join challenge');
  await passHealthScreens(app);
  await app.press('OK');
  await expect(app.seeText('Your steps are synced')).toBeVisible();
  const uploads = await backend.operations('saveHealthData');

  // The higher number makes sure there would be something new to upload if the app still read the
  // steps.
  await setFakeDevice(page, { steps: 'refused', stepsPerDay: 9000 });
  // This starts an empty list of requests, so the check below covers what happens from here on.
  // The dialog also hides and shows the app, and that return must not make it ask again.
  await playConsentDialog(app);
  await app.comeBack();
  await expect(app.seeText('Couldn’t sync. Pull down to try again.')).toBeVisible();
  await app.press('Share health data');
  await expect(app.seeText(/Health Connect/)).toBeVisible();
  expect(await deviceRequests(page)).toEqual(['steps-authorize']);
  expect(await backend.operations('saveHealthData')).toEqual(uploads);
});

test('Steps go up once a day as the app opens, and never for the phone’s next member', async ({
  app,
  backend,
  page,
}) => {
  await setFakeDevice(page, { stepsPerDay: 1000 });
  await app.signIn('sub', 'vantora://settings');
  await app.press('Health data');
  await app.press('Sign in with Google');
  await backend.trace('save_health_data_on_app_opening');

  await setFakeDevice(page, { stepsPerDay: 2000 });
  // Earlier versions didn't store whose answer it is.
  await page.evaluate(() => localStorage.removeItem('default/HEALTH_DATA_CONSENT_MEMBER'));
  await app.open('vantora://settings');
  await expect(app.see('settings-sign-out')).toBeVisible();
  // Opening the app again on the same day adds no upload, although the steps have changed.
  expect(await backend.operations('saveHealthData')).toHaveLength(1);
  // 25 hours, so that the last upload is more than a day old.
  await app.passMinutes(25 * 60);
  await app.comeBack();
  await expect.poll(() => backend.operations('saveHealthData')).toHaveLength(2);

  await app.see('settings-sign-out').click();
  await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  // Another day passes, so the daily limit can't be what holds back an upload for the next member.
  await app.passMinutes(25 * 60);
  await app.follow(linkTo(ids.steps));
  await app.signInAs('fam');
  await expect(app.see('loginGoogleFitContainer')).toBeVisible();
  expect(await backend.operations('saveHealthData')).toHaveLength(2);
});
