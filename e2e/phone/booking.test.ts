import { findPartner } from '../../backend/world/catalogue/partners';
import { slotsOf } from '../../backend/world/catalogue/slots';
import { backend, phone, renderScreen } from './support';

function laterClass() {
  const partner = findPartner('ironworks-gym');
  const span = { now: Date.now(), timeZone: 'Europe/Madrid', from: Date.now() + 7.2e6 };
  const slot = partner && slotsOf(partner, span).find(({ taken, capacity }) => taken < capacity);
  if (!slot) throw new Error('Ironworks has no class');
  return slot;
}

// First: the app keeps the showcase's settings, which choose the server's paywall.
test('the paywall lets a member through whose bookings are not on hold', async () => {
  await renderScreen('BookingPaywallFeedback', {}, { as: 'sub' });
  await phone.press('Unlock');
  await backend.screen('BookingPaywallCheckoutFeedback');
});

test('a class is booked and cancelled', async () => {
  await renderScreen(
    'ClassSlotDetails',
    { slotId: laterClass().id },
    { as: 'sub', showcase: true },
  );
  await phone.press('Book class');
  await phone.press('Cancel booking');
  await phone.press('Yes, cancel booking');
  await backend.screen('Feedback');
});

test('the schedule opens', async () => {
  await renderScreen('ClassSchedule', { partnerId: laterClass().partner.id }, { as: 'sub' });
  await backend.trace('class_schedule_query');
  await backend.operation('exploreClassSchedule');
});
