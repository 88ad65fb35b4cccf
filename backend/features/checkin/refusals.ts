/*
 * Turns a refusal reason into the error screen that the app shows. checkInError combines three
 * lookups by reason: the error type, the texts from refusalTexts and up to two actions from
 * actionsOf. The product is optional throughout, because some refusals happen before one is known;
 * the texts then get empty parameters. The reason itself is also sent along for event tracking.
 */
import type { GatewayContext } from '../../gateways/context';
import type { CheckInErrorType } from '../../gateways/frontdoor.generated';
import { catalogueTexts } from '../../site/texts';
import {
  type BookedRefusal,
  CHECK_IN_METRES,
  CHECK_IN_OPENS_BEFORE,
  type PositionRefusal,
  type WalkInRefusal,
} from '../../world/attendance/check-ins';
import { reachedLimit } from '../../world/attendance/limits';
import { partnerOf } from '../../world/catalogue/partners';
import type { Product } from '../../world/catalogue/types';
import { MINUTE } from '../../world/local-time';
import { findPlan } from '../../world/plans';
import { dayText, route } from '../base';
import { formOf } from './registration-link';
import { t } from './texts';

/**
 * Adds the reasons that come from looking at an existing check-in to those for starting one.
 * Confirmed belongs here although it is good news, and checkInError gives it SUCCESS feedback.
 */
type Refusal =
  | WalkInRefusal
  | BookedRefusal
  | PositionRefusal
  | 'not-found'
  | 'confirmed'
  | 'expired'
  | 'cancelled';

/**
 * Leads to a screen inside the app; the route is left out when the method alone is enough, as with
 * GO_BACK.
 */
const navigation = (name: string, navigationMethod: string, to?: ReturnType<typeof route>) => ({
  __typename: 'CheckInErrorActionNativeNavigation' as const,
  label: t(`feedback.actions.${name}`),
  navigationMethod,
  route: to,
});

/**
 * Leads to an account page, named by urlID instead of a route.
 */
const page = (name: string, urlID: string) => ({
  __typename: 'CheckInErrorActionKeycloak' as const,
  label: t(`feedback.actions.${name}`),
  urlID,
});

/**
 * These actions are built once when the module loads and shared between answers, so they must not
 * be changed in place or given anything about one member.
 */
const retry = navigation('try_again', 'GO_BACK');
const home = navigation('home', 'NAVIGATE', route('Attendance'));
const plans = page('see_plans', 'plan_management');

type Action = ReturnType<typeof navigation | typeof page>;

/**
 * The actions after a refusal; the first one is the button. By default it leads to the check-in
 * tab.
 */
const actionsByRefusal: Partial<Record<Refusal, Action[]>> = {
  'no-plan': [plans, home],
  'not-in-plan': [plans, home],
  'peak-hours': [plans, home],
  'plan-paused': [page('resume_plan', 'resume_subscription'), home],
  'plan-suspended': [page('pay_now', 'pay_now'), home],
  'no-position': [retry, home],
  'bad-position': [retry, home],
  'mocked-position': [retry, home],
  'too-far': [retry, home],
  'limit-reached': [
    navigation('see_usage', 'REPLACE', route('CheckInUsage', { origin: 'Attendance' })),
    home,
  ],
  confirmed: [navigation('see_ticket', 'GO_BACK')],
};

/**
 * Reasons without an entry are sent as RESTRICTION. Both expired and cancelled become EXPIRED, and
 * extraEventParams still tells them apart.
 */
const typeByRefusal: Partial<Record<Refusal, CheckInErrorType>> = {
  'not-found': 'UNKNOWN',
  expired: 'EXPIRED',
  cancelled: 'EXPIRED',
  'peak-hours': 'USER_PLAN_NOT_AVAILABLE_IN_PEAK_HOURS',
};

function actionsOf(context: GatewayContext, reason: Refusal, product?: Product): Action[] {
  // Only form-needed depends on the member and partner, so it can't sit in the table above.
  // Without a product there is no partner to register with, and it gets the home action alone.
  if (reason !== 'form-needed' || !product) return actionsByRefusal[reason] ?? [home];
  const partner = partnerOf(product.partnerId);
  const { formUrl, kestovaId, partnerLegacyId } = formOf(context, partner);
  const params = {
    partner: {
      id: partner.id,
      name: partner.name,
      formUrl: `${formUrl}?kestova_id=${kestovaId}&gym_id=${partnerLegacyId}`,
    },
    returnScreen: 'Attendance',
  };
  return [navigation('register', 'REPLACE', route('CheckInRequirements', params)), home];
}

/**
 * Also used before a check-in, by the product restrictions query, which needs the wording without
 * the actions.
 */
export async function refusalTexts(context: GatewayContext, reason: Refusal, product?: Product) {
  const { productName } = await catalogueTexts(context.language);
  // Only a reached limit has a reset day to name; otherwise the date parameter is empty. The other
  // parameters are filled in whatever the reason, and each text uses the ones it mentions.
  const limit = product && reachedLimit(context.world, context.member, product);
  const params = {
    partner: product ? partnerOf(product.partnerId).name : '',
    product: product ? productName(product) : '',
    plan: (product && findPlan(product.minimumPlanId)?.name) ?? '',
    date: limit ? dayText(context, limit.resetsAt) : '',
    metres: CHECK_IN_METRES,
    minutes: CHECK_IN_OPENS_BEFORE / MINUTE,
  };
  // Reasons use hyphens and text keys use underscores: not-in-plan reads
  // feedback.refusals.not_in_plan.title. A new reason needs a title and a subtitle under such a
  // key.
  const key = `feedback.refusals.${reason.replaceAll('-', '_')}`;
  return { title: t(`${key}.title`, params), subtitle: t(`${key}.subtitle`, params) };
}

export async function checkInError(context: GatewayContext, reason: Refusal, product?: Product) {
  // The order in the list sets the roles: limit-reached gives see_usage first and home second,
  // while confirmed has one action and leaves the second undefined.
  const [primaryAction, secondaryAction] = actionsOf(context, reason, product);
  return {
    __typename: 'CheckInError' as const,
    type: typeByRefusal[reason] ?? 'RESTRICTION',
    feedbackType: reason === 'confirmed' ? 'SUCCESS' : 'ATTENTION',
    ...(await refusalTexts(context, reason, product)),
    primaryAction,
    secondaryAction,
    extraEventParams: { restriction: reason },
  };
}
