export { BookingPaywallBanner } from './booking-paywall-banner';
