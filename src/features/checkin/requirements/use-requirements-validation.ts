/*
 * Decides whether a partner's form stands between the member and a check-in or booking.
 * `validateRequirements` runs the check and then either calls `onNoRequirement` or navigates to
 * the form. The check skips the request for partners stored on the phone as fulfilled, whereas
 * `askServiceForForm` makes it regardless. Each answer of the service that settles the matter also
 * updates that stored list.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { type Task, useTask } from '@/components/hooks';
import { errorReports } from '@/platform/error-reports';
import { StorageKeysDictionary } from '@/shell/constants';
import { NavigationService } from '@/shell/navigation-service';
import { breadcrumbsOf } from '@/shell/reporting';
import { getArray, set } from '@/shell/storage';
import { useConfig } from '@/store/use-config';
import { RegistrationFormDocument } from './documents.generated';
import { formAddressOf } from './form-address';

/**
 * A union, so that testing `hasCheckinRequirement` also tells TypeScript that `url` is a string.
 */
type RequirementsCheck =
  { hasCheckinRequirement: false; url?: undefined } | { hasCheckinRequirement: true; url: string };

interface Slot {
  slotId: string;
  partner_id: string;
  class_id: string;
  product_id: string;
}

/**
 * The arguments of `validateRequirements` in their order. `validate` takes them apart by position,
 * so a change here has to be made there too.
 */
type Validation = [
  slot: Slot,
  partnerName: string,
  category: string,
  returnScreen: 'Attendance' | 'Explore',
  onRequirement?: () => void,
  onNoRequirement?: (ids: {
    slotId: string;
    classId: string;
    partnerId: string;
    productId: string;
  }) => void,
];

const NONE: RequirementsCheck = { hasCheckinRequirement: false };
const FULFILLED = StorageKeysDictionary.CHECK_IN_REQUIREMENTS_PARTNERS_FULFILLED_IDS;

/**
 * Nothing stored yet counts as an empty list.
 */
const fulfilledPartners = () => getArray(FULFILLED) ?? [];
const note = breadcrumbsOf('useCheckInRequirementsValidation');

const otherFulfilled = (partnerId: string) => fulfilledPartners().filter((id) => id !== partnerId);

function rememberFulfilled(partnerId: string) {
  note('Storing partner ID for check-in requirements', {
    partnerId,
    fulfilled: fulfilledPartners(),
  });
  // The id is taken out before it is appended, so it is stored once: with ['a', 'b'], remembering
  // 'a' gives ['b', 'a'].
  set(FULFILLED, [...otherFulfilled(partnerId), partnerId]);
}

/**
 * Asks the service whether the partner's form is needed. After a failure it counts as not needed,
 * so that the member can check in.
 */
async function askService(client: ApolloClient, partnerId: string): Promise<RequirementsCheck> {
  try {
    // The member fills in the form outside the app, so a cached answer could still call it needed.
    // 'network-only' asks the service each time.
    const { data } = await client.query({
      query: RegistrationFormDocument,
      variables: { partnerId },
      fetchPolicy: 'network-only',
    });
    const form = data?.registrationForm;
    if (!form) {
      note('No registration form found for partner', { partnerId });
      return NONE;
    }
    const { status, kestovaId, formUrl, partnerLegacyId } = form;
    const facts = { partnerId, kestovaId, formUrl, partnerLegacyId };
    // The `url` can be an empty string here, as `formAddressOf` gives one if the service sends no
    // address.
    if (status === 'REQUIREMENTS_NEEDED') {
      note('Check-in requirements needed for partner', facts);
      // It was fulfilled by somebody else on this phone.
      if (fulfilledPartners().includes(partnerId)) set(FULFILLED, otherFulfilled(partnerId));
      return { hasCheckinRequirement: true, url: formAddressOf(form) };
    }
    if (status === 'REQUIREMENTS_COMPLETED') {
      note('Check-in requirements already completed for partner', facts);
      // Only this status is remembered. After a failure or another status the partner is asked
      // about again next time.
      rememberFulfilled(partnerId);
    }
  } catch (error) {
    note('Error fetching check-in requirements', { partnerId, error });
    errorReports.captureException(error);
  }
  // Reached after a completed form, after a status other than the two above, and after a failure.
  note('No check-in requirements for partner', { partnerId });
  return NONE;
}

/**
 * Runs one check and acts on it. The caller's callbacks are optional, and at most one of them is
 * called. What is thrown on the way is reported with the partner's name and does not reach the
 * caller.
 */
async function validate(
  check: (partnerId: string) => Promise<RequirementsCheck>,
  task: Task,
  ...[slot, name, category, returnScreen, onRequirement, onNoRequirement]: Validation
) {
  const { slotId, partner_id: partnerId, class_id: classId, product_id: productId } = slot;
  try {
    const { hasCheckinRequirement, url } = await check(partnerId);
    // If the member has left the screen by now, neither the booking nor the form may follow.
    if (!task.isInFront()) return;
    if (!hasCheckinRequirement) return onNoRequirement?.({ slotId, classId, partnerId, productId });
    errorReports.addBreadcrumb({
      category,
      message: 'Partner has check-in requirements, navigating to form',
      data: { partnerId, url },
    });
    NavigationService.navigate({
      name: 'CheckInRequirements',
      params: { partner: { id: partnerId, name, formUrl: url }, returnScreen },
    });
    // Called after the navigation to the form has been requested, not once the form is done.
    onRequirement?.();
  } catch (error) {
    errorReports.captureException(
      new Error(`Error validating check-in requirements: ${error} for partner ${name}`),
    );
  }
}

/** Checks whether the partner's own form has to be filled in before a check-in or booking. */
export function useCheckInRequirementsValidation() {
  const client = useApolloClient();
  const begin = useTask();
  const shouldValidateCheckInRequirements = useConfig('enableCheckInRequirementsValidation');

  async function getPartnerRegistrationForm(partnerId: string): Promise<RequirementsCheck> {
    const fulfilled = fulfilledPartners();
    note('Getting partner registration form', { partnerId, fulfilled });
    // No request is made if the setting is off, the id is empty or the partner is remembered as
    // fulfilled. All three count as no requirement.
    const isSettled =
      !shouldValidateCheckInRequirements || !partnerId || fulfilled.includes(partnerId);
    return isSettled ? NONE : askService(client, partnerId);
  }

  return {
    shouldValidateCheckInRequirements,
    getPartnerRegistrationForm,
    /** For members whom the service has refused: what this phone remembers counts no more. */
    askServiceForForm: (partnerId: string) => askService(client, partnerId),
    // `begin()` runs at the moment of the call, before the request, so the task stands for this
    // very attempt.
    validateRequirements: (...validation: Validation) =>
      validate(getPartnerRegistrationForm, begin(), ...validation),
  };
}
