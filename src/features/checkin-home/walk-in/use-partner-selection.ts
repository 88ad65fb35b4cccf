/*
 * Decides where a press on a partner leads. The press enters at validateCheckInOnItemPress, where
 * a suspended or paused plan ends it with feedback; otherwise the partner's form may be looked up
 * before navigateToCheckInSteps picks the partner's page, the check-in steps or the products
 * sheet. The ref lastAsked holds the id of the lookup that still counts, and lookingUp mirrors it
 * for drawing.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useCheckInRequirementsValidation } from '@/features/checkin';
import { useUserAccount } from '@/features/plans';
import { PLAN_STATUS, useUser } from '@/session/user-provider';
import { TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { NavigationService, openPartner } from '@/shell/navigation-service';
import { breadcrumbsOf } from '@/shell/reporting';
import { useConfig } from '@/store';
import type { NearbyPartnerFragment as Partner } from './documents.generated';

const note = breadcrumbsOf('PartnerListContainer');

export function openCheckInSteps(
  origin: string,
  { id, name, logo }: Partner,
  product: { id: string; name: string },
) {
  // Copies single fields, so the rest of the partner, such as its product list, stays out of the
  // route params. A null logo becomes undefined.
  NavigationService.navigate({
    name: 'CheckInSteps',
    params: {
      origin,
      partner: {
        id,
        name,
        logo: logo ?? undefined,
        product: { id: product.id, name: product.name },
      },
    },
  });
}

function usePausedPlanModal() {
  // Without a user or a plan the status is undefined, which does not count as paused, so the press
  // goes on.
  const plan = useUser().user?.planInformation;
  return {
    isPaused: plan?.status === PLAN_STATUS.PAUSED,
    handlePausedPlan: () =>
      NavigationService.navigate({
        name: 'PausedPlanFeedbackModal',
        params: { cxUrl: plan?.membershipFormRequestUrl, transition: 'modal' },
      }),
  };
}

/**
 * Handles a press on a partner. It checks the plan, then the partner's form, and then offers the
 * products.
 */
export function usePartnerSelection(onSelected: (partner: Partner) => void) {
  const { t } = useTranslation('walkin');
  const goesDirectly = useConfig('partnerNearbyDirectlyNavigation');
  const checksSuspension = useConfig('enableCheckSuspendedOrderCheckin');
  const { isFamilyMember, isSuspended, navigateToSuspendedFeedback } = useUserAccount({
    origin: 'check-in',
  });
  const { isPaused, handlePausedPlan } = usePausedPlanModal();
  const { shouldValidateCheckInRequirements, getPartnerRegistrationForm } =
    useCheckInRequirementsValidation();
  const [isVisible, setIsVisible] = useState(false);
  const [partner, setPartner] = useState<Partner>();
  const [lookingUp, setLookingUp] = useState<string>();
  // A ref, because the code after the await needs the current value; state would still be that of
  // the render in which the press happened.
  const lastAsked = useRef<string>(undefined);

  // Once the member has left the tab, neither the sheet nor a late answer may open anything.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    // Runs when the focus is lost and on unmount. Clearing lastAsked is what drops a lookup under
    // way, since its id no longer matches when the answer arrives.
    return () => {
      lastAsked.current = undefined;
      setLookingUp(undefined);
      setIsVisible(false);
    };
  }, [isFocused]);

  function navigateToCheckInSteps(chosen: Partner) {
    // Comes before the branches, so that a partner without products is reported as selected too.
    onSelected(chosen);
    const products = chosen.walkInProducts?.products ?? [];
    if (products.length === 0) return openPartner(chosen.id);
    const enabled = products.filter((product) => product.enabled);
    // Disabled products do not count. With the setting on, three products of which one is enabled
    // lead straight to that one, while two enabled ones, or none, open the sheet.
    const only = goesDirectly && enabled.length === 1 ? enabled[0] : undefined;
    PerformanceTraces.putAttribute(
      TRACES.PARTNER_SELECTED,
      'destiny',
      only ? 'checkin' : 'products_modal',
    );
    if (only) {
      note('Navigating directly to check-in steps', { partnerId: chosen.id, productId: only.id });
      return openCheckInSteps('Attendance', chosen, only);
    }
    note('Navigating to products modal', {
      partnerId: chosen.id,
      availableProductsCount: enabled.length,
    });
    // The sheet draws nothing without a partner, so both values are set together.
    setPartner(chosen);
    setIsVisible(true);
  }

  /**
   * Checks whether the partner's form is needed. Another press on the same partner is ignored; a
   * press on another one replaces the check.
   */
  async function lookUpRequirements(chosen: Partner) {
    const { id, name } = chosen;
    // If A is pressed and then B, the answer for A finds B in lastAsked and is dropped, while the
    // answer for B goes on. A second press on A during its own lookup ends here.
    if (lastAsked.current === id) return;
    lastAsked.current = id;
    setLookingUp(id);
    const { hasCheckinRequirement, url } = await getPartnerRegistrationForm(id);
    if (lastAsked.current !== id) return;
    // Cleared before going on, so that the same partner can be pressed again afterwards.
    lastAsked.current = undefined;
    setLookingUp(undefined);
    if (!hasCheckinRequirement) return navigateToCheckInSteps(chosen);
    note('Partner has check-in requirements, navigating to form', { partnerId: id, url });
    NavigationService.navigate({
      name: 'CheckInRequirements',
      params: { partner: { id, name, formUrl: url }, returnScreen: 'Attendance' },
    });
  }

  function validateCheckInOnItemPress(chosen: Partner) {
    const partnerId = chosen.id;
    // Comes before the pause check, so a plan to which both apply gets the feedback for
    // suspension.
    if (checksSuspension && isSuspended()) {
      note('User plan is suspended, navigating to feedback', { isFamilyMember, partnerId });
      const key = `feedback.restrictions.user_plan_is_suspended_${isFamilyMember ? 'family_member' : 'associate'}`;
      return navigateToSuspendedFeedback({
        title: t(`${key}.title`),
        description: t(`${key}.message`),
      });
    }
    if (isPaused) {
      note('User plan is paused, handling paused plan', { partnerId });
      return handlePausedPlan();
    }
    // Started after the plan checks, so that presses they turn away do not open a trace. If the
    // products sheet follows, its layout stops the trace.
    PerformanceTraces.startTraceWithoutCacheWithAttributes(TRACES.PARTNER_SELECTED, [
      { key: 'registration_form_request', value: String(shouldValidateCheckInRequirements) },
    ]);
    if (shouldValidateCheckInRequirements) lookUpRequirements(chosen);
    else navigateToCheckInSteps(chosen);
  }

  return {
    validateCheckInOnItemPress,
    lookingUp,
    sheet: { isVisible, setIsVisible, partner, setPartner },
  };
}
