/*
 * Chooses translation keys for a challenge's promoter and for its remaining time, but translates
 * nothing. Both functions look up the middle part of the key in a table, and return undefined when
 * no entry fits, so that the caller can leave the line out.
 */
import { ChallengeStatusValues, PromotedBy, toTranslationObject } from '../vocabulary';

type Maybe<Value> = Value | null | undefined;

const OWNER_TYPES: Partial<Record<string, string>> = {
  [PromotedBy.COMPANIES]: 'client',
  [PromotedBy.PARTNERS]: 'partner',
  [PromotedBy.TEAMS]: 'user',
};

/** A key of the namespace "profile" with its parameters. */
export function getPromotedByTranslation(promotedBy: Maybe<string>, creatorName: Maybe<string>) {
  if (promotedBy === PromotedBy.KESTOVA) {
    return toTranslationObject('challenge_list.owned_by.kestova');
  }
  // A missing or unlisted promoter finds no type here and gets no caption.
  const type = OWNER_TYPES[promotedBy ?? ''];
  if (!type) return undefined;
  // Only null and undefined lead to the fallback text. An empty name is still a string and takes
  // the first branch.
  return typeof creatorName === 'string'
    ? toTranslationObject(`challenge_list.owned_by.${type}.name`, { name: creatorName })
    : toTranslationObject(`challenge_list.owned_by.${type}.fallback`);
}

const VERBS: Partial<Record<string, string>> = {
  [ChallengeStatusValues.COMING_SOON]: 'starts',
  [ChallengeStatusValues.AVAILABLE]: 'ends',
  [ChallengeStatusValues.PARTICIPATING]: 'ends',
};

/** A key of the namespace "profile" with its parameters. */
export function getTimeLeftTranslation(
  status: Maybe<string>,
  daysLeft: Maybe<number>,
  hoursLeft: Maybe<number>,
) {
  const verb = VERBS[status ?? ''];
  if (!verb) return undefined;
  const left = (unit: string, params?: Record<string, number>) =>
    toTranslationObject(`challenge_list.${verb}_in_${unit}`, params);

  // Days win over hours: 3 days and 5 hours left on an available challenge give "ends_in_days"
  // with days_left 3. Exactly 1 day has its own key without a number, and 0 or null days go on to
  // the hours.
  if (daysLeft && daysLeft > 0) {
    return daysLeft > 1 ? left('days', { days_left: daysLeft }) : left('one_day');
  }
  if (hoursLeft && hoursLeft > 0) {
    return hoursLeft > 1 ? left('hours', { hours_left: hoursLeft }) : left('one_hour');
  }
  // Both values must be exactly 0, because null means that the time isn't known. An available
  // challenge with 0 and 0 gets undefined, as this text is for participants only.
  const isLastHour =
    daysLeft === 0 && hoursLeft === 0 && status === ChallengeStatusValues.PARTICIPATING;
  return isLastHour ? left('less_one_hour') : undefined;
}

export const challengeListTranslations = {
  header: { title: toTranslationObject('section.challenge_list.see_all') },
  action: { label: toTranslationObject('section.challenge_list.create_challenge.cta') },
};
