/*
 * Exercises the check-in with its detours: tickets, failing device data, an imprecise position,
 * peak hours, partner forms and the final confirmation. Most tests open a partner through one
 * helper, then change the clock, the member or a device function before they press. The operations
 * recorded by the back end show whether a check-in was really sent, or rightly held back.
 */
import * as kit from 'expo-location';
import { Linking } from 'react-native';
import { device } from '@/platform/device';
import { localNotifications } from '@/platform/local-notifications';
import { StorageKeysDictionary } from '@/shell/constants';
import { set } from '@/shell/storage';
import { findPartner } from '../../backend/world/catalogue/partners';
import { instantOf } from '../../backend/world/local-time';
import { until } from '../support/control';
import { backend, phone, renderScreen } from './support';

/**
 * Builds the parameter that the check-in screens take, with the partner's first walk-in product.
 * An unknown slug does not throw here but gives empty ids and names.
 */
function door(slug: string) {
  const { id = '', name = '', products = [] } = findPartner(slug) ?? {};
  const product = products.find(({ access }) => access === 'walk-in');
  return { id, name, product: { id: product?.id ?? '', name: product?.name } };
}

/**
 * Returns only when the button is there, so a test can press it at once or first change what the
 * press will meet.
 */
async function openDoor(slug: string) {
  const flags = {
    enable_new_product_restrictions_features: true,
    enable_check_in_walk_in_peak_hours_experience: true,
  };
  await renderScreen('CheckInSteps', { partner: door(slug) }, { flags });
  await phone.see('check-in-button');
}

test('a QR ticket is shown and cancelled, and a future change of plan is announced later', async () => {
  await openDoor('linden-yoga-loft');
  const morning = instantOf('2031-03-12', 10 * 60, (await backend.world()).timeZone);
  await backend.clock(Math.round((morning - Date.now()) / 60_000));
  // With 600 seconds to confirmation the ticket stays open long enough to be cancelled. The change
  // of plan on April 1 lies after the visit on March 12, so it is announced by a scheduled notice.
  await backend.member('sub', {
    streamSeconds: { checkin: 600 },
    subscription: { downgrade: { planId: 'plan-stride', at: Date.parse('2031-04-01T12:00:00Z') } },
  });
  await phone.press('check-in-button');
  await phone.see('integration-code');
  // An empty schedule gives undefined here, so the wait goes on until the notice exists.
  const { notification } = await until(
    'the notice',
    async () => (await localNotifications.getScheduled())[0],
  );
  expect(notification).toMatchObject({
    title: 'Open practice is changing plans',
    body: expect.stringContaining('Flow'),
    data: { screen: 'ChangePlansFeedback' },
  });

  await phone.press('check-in-cancel');
  await phone.press('Yes, cancel check-in');
  // Lets one further character stand between the hyphen and "in".
  await phone.seeText(/^Check-.?in canceled$/);
});

test('a device that cannot tell of itself is reported, and the button returns', async () => {
  await openDoor('ironworks-gym');
  // Fails for a single call only, so the fault does not outlast this attempt.
  jest.spyOn(device, 'getIpAddress').mockRejectedValueOnce(new Error('No network interface'));
  await phone.press('check-in-button');
  await phone.press('Try again');
  await phone.see('check-in-button');
  await until('the report', async () =>
    JSON.stringify(await backend.errors()).includes('No network interface'),
  );
  // The failure comes before the request, so the member has no half-made check-in.
  expect(await backend.operations('checkInWalkIn')).toEqual([]);
});

test('a check-in asks for the precise position, and says why it needs it', async () => {
  const permission = await kit.getForegroundPermissionsAsync();
  // Answers for both platforms at once: 'fine' is 'full' on iOS, and 'coarse' is 'reduced'. The
  // same test thus runs on either.
  const given = (accuracy: 'coarse' | 'fine'): kit.LocationPermissionResponse => ({
    ...permission,
    android: { accuracy },
    ios: { scope: 'whenInUse', accuracy: accuracy === 'fine' ? 'full' : 'reduced' },
  });
  // Both checking and asking report a coarse position at first, so the app cannot get a precise
  // one and has to explain itself.
  const check = jest.spyOn(kit, 'getForegroundPermissionsAsync').mockResolvedValue(given('coarse'));
  const ask = jest
    .spyOn(kit, 'requestForegroundPermissionsAsync')
    .mockResolvedValue(given('coarse'));
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();

  await openDoor('ironworks-gym');
  await phone.press('check-in-button');
  const pressedAt = performance.now();
  await phone.seeText('We need your precise location');
  await phone.press('Open settings');
  await phone.see('check-in-button');
  expect(openSettings).toHaveBeenCalled();
  expect(await backend.operations('checkInWalkIn')).toEqual([]);

  // From here on the member agrees when asked. The check changes only at that moment, as on a real
  // phone, so the app has to ask again to get on.
  ask.mockImplementation(async () => {
    check.mockResolvedValue(given('fine'));
    return given('fine');
  });
  // A second press within a second of the first could be dropped as a double press.
  await until('the end of the double press', async () => performance.now() - pressedAt > 1000);
  await phone.press('check-in-button');
  await backend.operation('checkInWalkIn');
  // Puts the spied functions back for the tests that follow.
  jest.restoreAllMocks();
});

test('the peak hours open in their sheet', async () => {
  // Set before the screen opens, so that its first load already has the plan.
  await backend.member('sub', { subscription: { planId: 'plan-stride' } });
  await openDoor('negative-split');
  await phone.press('See the hours');
  await phone.seeText('Weekends, whenever');
});

test('the usage opens, after an empty answer too', async () => {
  // Late, or the failure covers the screen before it has been seen.
  await backend.fault({ match: 'checkInUsage', data: { usages: null }, delay: 300 });
  await renderScreen('CheckInUsage', undefined);
  // An answer without usages is treated like a failure, and trying again must bring the real ones.
  await phone.press('Try again');
  await phone.see('usage-premium');
});

test('a partner’s form is asked for, also where somebody else on this phone has filled it in', async () => {
  const partner = { ...door('harbour-baths'), formUrl: 'https://baths.test/form' };
  // This list is kept on the phone, not per member, so an entry in it must not let the next member
  // skip the form.
  set(StorageKeysDictionary.CHECK_IN_REQUIREMENTS_PARTNERS_FULFILLED_IDS, [partner.id]);
  await renderScreen('CheckInRequirements', { partner }, { showcase: true });
  await phone.press('I’ve done this already');
  await phone.see('check-in-requirements-feedback');
});

test('an activity of the list leads to its check-in and its confirmation', async () => {
  // The product is taken off the partner, because this screen receives its products as a list to
  // choose from.
  const { product, ...partner } = door('ironworks-gym');
  const walkInProducts = {
    title: 'Walk in for',
    products: [{ ...product, enabled: true, restriction: 'Daily' }],
  };
  // With a timeout of 0 the request for a review need not be waited for. "Maybe later" puts it
  // away before the ticket is used.
  const flags = { enable_in_app_review_flow: true, store_review_experiment_timeout_in_ms: 0 };
  await renderScreen('CheckInActivities', { partner: { ...partner, walkInProducts } }, { flags });
  await backend.member('sub', { streamSeconds: { checkin: 1 } });
  await phone.press('Gym floor');
  await phone.press('check-in-button');
  await phone.see('check-in-steps-CONFIRMED');
  await phone.press('Maybe later');
  await phone.press('integration-code-toggle');
  await phone.see('integration-code');
  await phone.press('check-in-share');
  await backend.event('checkin_shared');
});
