/*
 * Answers what the app should say about a product before a walk-in: whether it is limited to
 * off-peak hours, whether the member is refused, and how much of the allowance is used. Both
 * queries look up the product first and return null when there is none. The refusal wording comes
 * from refusalTexts, so it matches the error that an actual check-in attempt would show.
 */
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { waitingWalkIn, whyNoWalkIn } from '../../world/attendance/check-ins';
import { productUsage } from '../../world/attendance/limits';
import { isOffPeakOnly, PEAK_HOURS } from '../../world/attendance/peak-hours';
import { findProduct } from '../../world/catalogue/partners';
import { MINUTE } from '../../world/local-time';
import { hourText, label, text } from '../base';
import { refusalTexts } from './refusals';
import { t } from './texts';

/**
 * The same link goes into the label's text and into linkTexts, and the two must stay equal for the
 * app to connect them.
 */
const SHEET_LINK = 'app://peak-hours';

/**
 * Needs only a language, as the peak hours are the same for each member and product.
 */
function peakHoursOf(language: string) {
  // The peak hours are minutes since midnight. Formatting them as an instant in UTC keeps them
  // unshifted: 1020 minutes becomes 17:00 on the first day of the epoch, whatever the world's own
  // time zone.
  const hour = (minutes: number) =>
    hourText({ language, world: { timeZone: 'UTC' } }, minutes * MINUTE);
  const params = {
    from: hour(PEAK_HOURS.from),
    until: hour(PEAK_HOURS.until),
    open_peak_hours_modal_url: SHEET_LINK,
  };
  const words = (name: string) =>
    text(t(`checkin_validation.request.peak_off_peak.${name}`, params));
  return {
    extraInfo: {
      label: words('explanation.label').value,
      linkTexts: [
        { url: SHEET_LINK, label: words('explanation.link'), action: 'OPEN_BOTTOM_SHEET' },
      ],
    },
    bottomSheet: {
      title: words('title'),
      peakSection: {
        title: words('peak.title'),
        tag: { label: words('peak.tag'), variant: 'attention' },
        details: [{ iconName: 'Lock', message: words('peak.hours') }],
      },
      offPeakSection: {
        title: words('off_peak.title'),
        tag: { label: words('off_peak.tag'), variant: 'success' },
        details: [
          { iconName: 'Time', message: words('off_peak.weekdays') },
          { iconName: 'Booking', message: words('off_peak.weekends') },
        ],
        viewOpeningHoursAction: { label: words('off_peak.opening_hours') },
      },
      primaryAction: {
        __typename: 'CheckInWalkInPeakHoursKeycloakAction' as const,
        label: text(t('feedback.actions.see_plans'), {
          hint: t('feedback.actions.see_plans.hint'),
        }),
        urlID: 'plan_management',
      },
    },
  };
}

/** Facts about a product that the app shows before a check-in. */
export const productFacts: Resolvers = {
  Query: {
    checkInWalkInPeakHours(_, { input }, { world, member, language }) {
      const product = findProduct(input.productId);
      // Null tells the app that no peak-hours notice applies to this member and product.
      return product && isOffPeakOnly(world, member, product) ? peakHoursOf(language) : null;
    },

    async checkInWalkInProductRestrictions(_, { input }, context) {
      const { world, member } = context;
      const product = findProduct(input.productId);
      if (!product) return null;
      // No refusal while a check-in is pending: it may have used the last visit, and its ticket
      // must stay reachable.
      const reason = waitingWalkIn(world, member, product)
        ? null
        : whyNoWalkIn(world, member, product);
      // Only these two reasons are reported here. With another reason, such as a paused plan, the
      // query goes on to the usage figures, and the refusal shows when the member tries to check
      // in.
      if (reason === 'limit-reached' || reason === 'not-in-plan') {
        const { title, subtitle } = await refusalTexts(context, reason, product);
        const primaryAction = { label: text(t('feedback.actions.ok')) };
        return {
          feedback: { type: reason, title: text(title), message: text(subtitle), primaryAction },
        };
      }
      // Several limits can apply at once, and the one with the fewest visits left is shown. With 5
      // left per month and 1 left per day, the daily limit wins.
      const [tightest] = productUsage(world, member, product).sort((a, b) => a.left - b.left);
      // An empty object means the product exists but has no limits to show, unlike null for an
      // unknown product.
      if (!tightest) return {};
      // With used 3 and visits 8 the tag reads 3/8, and per selects the sentence that goes with
      // that period.
      const { used, visits, per } = tightest;
      return {
        usageTag: text(label(`${used}/${visits}`)),
        extraInfo: text(t(`checkin_validation.request.usage.${per}`, { used, visits })),
      };
    },
  },
};
