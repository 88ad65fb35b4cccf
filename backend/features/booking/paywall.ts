/*
 * Answers the paywall that a member meets when missed classes block booking. The query checks the
 * block and returns one screen object, built when the module loads, whose first card leads to
 * payment. The mutation does not rely on an earlier query: it asks for a checkout itself and gives
 * the same error code when that is refused.
 */
import type { Resolvers, ResolversTypes } from '../../gateways/frontdoor.generated';
import { CHECKOUT_PAGE } from '../../site/checkout';
import {
  isBookingBlocked,
  MISSED_CLASSES_LIMIT,
  startCheckout,
} from '../../world/attendance/missed-classes';
import { findSlot } from '../../world/catalogue/slots';
import { tracked } from '../base';
import { say } from './texts';

/**
 * Both keys come from the one name, so a card called 'unlock_now' needs the texts
 * booking_paywall_feedback.unlock_now.title and booking_paywall_feedback.unlock_now.description.
 */
const cardTexts = (name: string) => ({
  title: say(`booking_paywall_feedback.${name}.title`),
  description: say(`booking_paywall_feedback.${name}.description`),
});

/**
 * Shared by all requests, so nothing in it may depend on the member or be changed by a resolver.
 */
const screen: Awaited<ResolversTypes['BookingPaywallQueryScreen']> = {
  illustration: 'planning',
  title: say('booking_paywall_feedback.title'),
  description: say('booking_paywall_feedback.description', {
    block_booking_limit: MISSED_CLASSES_LIMIT,
  }),
  cards: [
    {
      icon: 'LockOff',
      ...cardTexts('unlock_now'),
      button: {
        label: say('booking_paywall_feedback.unlock_now.button'),
        variant: 'default',
        secondary: false,
        action: {
          __typename: 'BookingPaywallQueryPayment',
          trackData: tracked('booking_paywall_unlock_now_pressed'),
        },
      },
    },
    {
      icon: 'Smartphone',
      ...cardTexts('explore_options'),
      button: {
        label: say('booking_paywall_feedback.explore_options.button'),
        variant: 'outline',
        secondary: true,
        action: {
          __typename: 'BookingPaywallQueryNavigationAction',
          methodType: 'navigate',
          screenName: 'Explore',
          params: { origin: 'booking_paywall_feedback' },
          trackData: tracked('booking_paywall_explore_options_pressed'),
        },
      },
    },
  ],
};

export const paywall: Resolvers = {
  Query: {
    bookingPaywall: (_, __, { world, member }) =>
      isBookingBlocked(world, member)
        ? { __typename: 'BookingPaywallQuery', limitReached: true, screen }
        : { __typename: 'BookingPaywallQueryError', code: 'NO_LIMIT_REACHED' },
  },
  Mutation: {
    bookingPaywall(_, { input }, { world, member }) {
      // A slot id that is missing or finds no slot becomes null, so a checkout can start without a
      // class to return to.
      const checkout = startCheckout(world, member, findSlot(input.slotId ?? '')?.id ?? null);
      // The client gets this one code whatever reason the checkout gave for refusing.
      if (!checkout.ok) return { __typename: 'BookingPaywallError', code: 'NO_LIMIT_REACHED' };
      return {
        __typename: 'BookingPaywallData',
        url: CHECKOUT_PAGE,
        checkoutId: checkout.value.id,
        correlationId: crypto.randomUUID(),
      };
    },
  },
};
