/*
 * Passes the member's identity, traits and screen changes to the survey platform. `register` turns
 * the nested query answer into flat texts, sets the user id and then sets the traits that aren't
 * empty. Screen changes take a separate path and don't depend on a registration.
 */
import { surveys } from '@/platform/surveys';
import { ENVS } from '@/shell/config';

interface Eligibility {
  clientId?: string | number | null;
  formerClientId?: string | number | null;
}

/** The member and the statistics, as the survey query answers them. */
interface SurveyMember {
  id?: string | number | null;
  country?: string | null;
  orders?: readonly ({ planId?: string | number | null } | null)[] | null;
  membership?: { eligibility?: Eligibility | null } | null;
  statistics?: { checkInCount?: { rawValue?: number | string | null } | null } | null;
}

/**
 * Every falsy value becomes an empty text, the number 0 included; the text "0" stays.
 */
const toText = (value: unknown) => (value ? String(value) : '');

function buildTraits(member: SurveyMember): Record<string, string> {
  const eligibility = member.membership?.eligibility;
  // Only the first order counts: a plan in a later one leaves `has_plan` at "false".
  const plan = toText(member.orders?.[0]?.planId);
  const checkIns = toText(member.statistics?.checkInCount?.rawValue);
  // With 2 check-ins, `checkins` is "2" and `checked_in_at_least_twice` is "true". Without a
  // count, `Number('')` is 0, which gives "false".
  return {
    country: toText(member.country).toUpperCase(),
    company: toText(eligibility?.clientId) || toText(eligibility?.formerClientId),
    has_plan: String(plan !== ''),
    checked_in_at_least_twice: String(Number(checkIns) >= 2),
    checkins: checkIns,
    profile: toText(ENVS.PROFILE),
    plan,
  };
}

/** Tells the survey service who the member is. */
function register(member: SurveyMember) {
  if (!member.id || !member.membership) return;
  surveys.setUserId(String(member.id));
  for (const [name, value] of Object.entries(buildTraits(member))) {
    // An empty text means unknown and is skipped, so it doesn't overwrite a trait set earlier.
    if (value) surveys.setTrait(name, value);
  }
}

interface ScreenChange {
  prevScreen?: string;
  currentScreen: string;
}

function trackNavigation({ prevScreen, currentScreen }: ScreenChange) {
  // The first screen has no predecessor; otherwise the old screen is left before the new one is
  // entered.
  if (prevScreen) surveys.leaveScreen(prevScreen);
  surveys.enterScreen(currentScreen);
}

export const surveyService = { register, trackNavigation };
