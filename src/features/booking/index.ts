export { BookingPaywallBanner } from './booking-paywall/banner';
export { bookingCheckinDataTracker, checkinWalkinDataTracker } from './class-details/tracking';
export { useCorrectTranslation } from './class-details/use-correct-translation';
