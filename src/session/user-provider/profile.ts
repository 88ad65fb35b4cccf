import type { UserProviderQuery as LegacyUserProviderQuery } from './documents.bff.generated';
import type { UserProviderQuery } from './documents.generated';

export type MirelUser = NonNullable<UserProviderQuery['user']>;
export type LegacyUser = NonNullable<LegacyUserProviderQuery['user']>;

type PlanInformation = NonNullable<MirelUser['planInformation']>;
type CompanyAssociation = NonNullable<MirelUser['companyAssociations']>[number];

/** Each platform fills its own part of the profile; signed out, both parts are empty. */
export interface Profile
  extends Partial<Omit<MirelUser, 'planInformation' | 'companyAssociations'>>,
    Partial<Omit<LegacyUser, keyof MirelUser>> {
  planInformation?: Partial<PlanInformation> | null;
  companyAssociations?: readonly Partial<CompanyAssociation>[] | null;
}

export const signedOutProfile: Profile = { planInformation: {}, companyAssociations: [{}] };

/** Adds `vantora_id` to profiles of the current platform, which name it `vantoraId`. */
export function toProfile(user: MirelUser | LegacyUser): Profile {
  return 'vantoraId' in user ? { vantora_id: user.vantoraId, ...user } : user;
}

export function userHasOrder(orders: readonly { id?: string | null }[] | null | undefined) {
  return Boolean(orders?.[0]?.id);
}

export function getEligibilityType(user: Profile | null | undefined) {
  return user?.planInformation?.isFamilyMember ? 'FAMILY_MEMBER' : 'ASSOCIATE';
}

/** What analytics knows about a member, as texts; a missing value is the text "undefined". */
export function toAnalyticsProperties({
  id,
  orders,
  membership,
  country,
}: MirelUser): Record<string, string> {
  const { clientId, formerClientId, nesCampaignId, eligibilityType } =
    membership?.eligibility ?? {};
  const planId = orders?.[0]?.planId;
  const properties = {
    user_id: id,
    person_id: id,
    company_id: clientId,
    client_id: clientId,
    former_client_id: formerClientId,
    nesCampaignId,
    user_status: userHasOrder(orders) ? 'subscriber' : 'member',
    has_company: Boolean(clientId),
    plan_id: planId,
    has_plan: Boolean(planId),
    federation: 'mirel',
    eligibilityType,
    country,
  };
  return Object.fromEntries(
    Object.entries(properties).map(([name, value]) => [name, String(value ?? undefined)]),
  );
}
