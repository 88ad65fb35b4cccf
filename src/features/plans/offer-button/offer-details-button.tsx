/*
 * Shows a button that takes a member without a plan to the purchase of one plan. The plan comes
 * from the props, else from the route, and `useOfferedPlan` completes it from the server's offer.
 * Without a title there is no button, which covers members with a plan and the time the offer
 * loads. A press is reported first and then navigates with the plan's id.
 */
import { useRoute } from '@react-navigation/native';
import { FooterBand } from '@/components/wrappers';
import { Box, type BoxProps, Button } from '@/design-system/kit';
import { QUERY_RETRY, useQuery } from '@/session/graphql';
import { useUser } from '@/session/user-provider';
import { fieldsOf, filledTextOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { ExploreEligibilityOfferDocument, PartnerMinimumPlanDocument } from './documents.generated';
import { type OfferedPlan, offerLabel, toKnownPlan } from './offer';

const context = { retry: QUERY_RETRY };

type OfferDetailsButtonProps = BoxProps & {
  /** The plan or its id; by default that of the route. */
  plan?: unknown;
  partnerId?: string;
  onPressTrackEvent?: (name: string, params: Record<string, unknown>) => void;
  withPadding?: boolean;
  /** Stands in a footer of its own, below what scrolls. */
  inFooter?: boolean;
};

/**
 * A known plan's id goes before the partner's minimum plan. While the minimum is loading and no
 * plan is known, `id` is undefined, so no entry is found and the result is undefined as well.
 */
function useOfferedPlan(known: OfferedPlan | undefined, attempt: string, partnerId?: string) {
  const { user, userHasPlan } = useUser();
  const isAnyPlan = attempt === 'ALL_PLANS';
  const minimum = useQuery(PartnerMinimumPlanDocument, {
    variables: { partnerId: partnerId ?? '' },
    skip: userHasPlan || !isAnyPlan || !partnerId,
    context,
  });
  // A plan that already states its trial days needs no offer, and 0 days counts as stated.
  // `ALL_PLANS` asks regardless.
  const offer = useQuery(ExploreEligibilityOfferDocument, {
    variables: { eligibilityType: user?.planInformation?.eligibilityType ?? 'ASSOCIATE' },
    skip: userHasPlan || (known?.freeTrialDays !== undefined && !isAnyPlan),
    context,
  });
  if (userHasPlan || offer.loading) return undefined;

  const id = known?.id ?? minimum.data?.partnerMinimumPlan?.id;
  // The entry's fields are renamed for `toKnownPlan`: `currencyId` replaces the `currency` object,
  // and the discounted total becomes the price. Without a match the known plan is used as it is.
  const entry = offer.data?.eligibilityOffer?.plans?.find((plan) => plan.id === id);
  return entry
    ? toKnownPlan({ ...entry, currency: entry.currencyId, price: entry.totalPriceWithDiscount })
    : known;
}

/** Offers a member without a plan the one that includes this partner. */
export function OfferDetailsButton({
  plan,
  partnerId,
  onPressTrackEvent,
  withPadding = true,
  inFooter = false,
  ...container
}: OfferDetailsButtonProps) {
  const { t } = useTranslation('plan_management_app');
  const { params } = useRoute();
  // A route without a filled `attempt` counts as `ALL_PLANS`, which is also what permits the
  // search for the partner's minimum plan.
  const attempt = filledTextOf(fieldsOf(params).attempt) ?? 'ALL_PLANS';
  const offered = useOfferedPlan(
    toKnownPlan(plan ?? fieldsOf(params).plan),
    attempt,
    partnerId ?? filledTextOf(fieldsOf(params).partnerId),
  );
  if (!offered?.title) return null;
  const label = offerLabel(t, offered, attempt);

  const choose = () => {
    onPressTrackEvent?.('plan_selected', {
      plan_id: offered.id,
      plan_title: offered.title,
      plan_currency: offered.currency,
      plan_price: offered.price,
      has_free_trial: Boolean(offered.freeTrialDays),
    });
    NavigationService.navigate({ name: 'PurchaseDetails', params: { planId: offered.id } });
  };

  // Applies only outside the footer. `container` is spread after it, so the caller's own spacing
  // wins.
  const padding: BoxProps = { pt: 'large', ph: 'xsmall', pb: 'xsmall' };
  const Container = inFooter ? FooterBand : Box;
  return (
    <Container
      testID="offer-details-button"
      width="100%"
      {...(withPadding && !inFooter && padding)}
      {...container}
    >
      <Button
        full
        accessibilityLabel={label}
        accessibilityHint={t('offer_details_button.accessibility_hint.key', {
          plan_name: offered.title,
        })}
        onPress={choose}
      >
        {label}
      </Button>
    </Container>
  );
}
