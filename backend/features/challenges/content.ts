/*
 * Builds the body of a challenge's details page: the facts under the title and the ordered list of
 * sections. `factsOf` and `sectionsOf` do not depend on each other; both take the context and a
 * challenge the member has already been allowed to open. What appears depends on the challenge's
 * phase, its metric and, for the sections, on whether the member takes part.
 */
import type { GatewayContext } from '../../gateways/context';
import type { ResolversTypes } from '../../gateways/frontdoor.generated';
import { findPartner } from '../../world/catalogue/partners';
import { isParticipant, maySeeScores, phaseOf, timeLeft } from '../../world/challenges/challenges';
import { participantCount } from '../../world/challenges/people';
import type { Challenge } from '../../world/challenges/types';
import { addressOf, label } from '../base';
import { figuresOf, metricName, shortDate, t, timeUnit } from './words';

type Details = Awaited<ResolversTypes['ChallengeDetails']>;
type Section = NonNullable<Details['sections']>[number];

/**
 * The lines under the title, as finished texts and as values from which newer versions of the app
 * make them.
 */
export function factsOf(
  context: GatewayContext,
  challenge: Challenge,
): Pick<Details, 'options' | 'fragmentSections'> {
  const figures = figuresOf(context);
  const period = {
    startDate: shortDate(context, challenge.firstDay),
    endDate: shortDate(context, challenge.lastDay),
  };
  const isRunning = phaseOf(context.world, challenge) === 'running';
  // Left undefined unless the challenge is running, which drops the time line below and leaves
  // `timeLeft` empty in the section.
  const left = isRunning ? timeLeft(context.world, challenge) : undefined;
  const total = figures(participantCount(challenge));
  // The number is tested before it is formatted, because the text "0" would count as true further
  // down. A goal of 0 thus means no goal line and a null in the section.
  const goal = challenge.goal > 0 ? figures(challenge.goal) : undefined;
  const partner = challenge.partnerId ? findPartner(challenge.partnerId) : undefined;

  const line = (icon: string, key: string, params?: Parameters<typeof t>[1]) => ({
    icon,
    label: t(`challenge_page.options.${key}`, params),
  });
  // The order of the pushes is the order of the lines: date, time left, participants, goal.
  const options = [line('Booking', 'date', period)];
  if (left) {
    // With three days left the key is `time_left.days` with `days_left: 3`; with one day it is
    // `time_left.one_day` and there are no values.
    const [unit, params] = timeUnit(left);
    options.push(line('Time', `time_left.${unit}`, params));
  }
  options.push(line('FamilyMember', 'participants', { total }));
  if (goal) {
    // The name follows the goal's amount, so a goal of 1 gets the singular.
    const metric = metricName(challenge.metric, challenge.goal);
    options.push(line('Flag', challenge.type === 'solo' ? 'your_goal' : 'goal', { goal, metric }));
  }

  const fragmentSections: Details['fragmentSections'][number][] = [
    {
      __typename: 'InfoOptionsChallengeSection',
      sectionData: {
        date: { icon: 'Booking', ...period },
        timeLeft: left && { icon: 'Time', daysLeft: left.days, hoursLeft: left.hours },
        participants: { icon: 'FamilyMember', value: total },
        goal: goal ? { icon: 'Flag', value: goal } : null,
      },
    },
  ];
  if (partner) {
    const imageUrl = partner.logo && addressOf(context, partner.logo);
    fragmentSections.push({
      __typename: 'PartnerDetailsChallengeSection',
      sectionData: { id: partner.id, name: partner.name, imageUrl },
    });
  }
  return { options, fragmentSections };
}

/**
 * The step text has a singular and a plural key: a multiplier of 1 picks `step_to_point`, one of 5
 * picks `step_to_points`. The check-in text uses the same key for every value.
 */
function pointsTutorial(context: GatewayContext, { multipliers }: Challenge): Section {
  const figures = figuresOf(context);
  const topic = (icon: string, key: string, value: number) => ({
    icon,
    label: t(`challenge_page.how_to_earn_points.explanation.${key}`, { value: figures(value) }),
  });
  return {
    __typename: 'ChallengeDetailsPointsTutorialSection',
    title: t('challenge_page.sections.how_to_earn_points'),
    description: t('challenge_page.how_to_earn_points.description'),
    topics: [
      topic('Map', multipliers.step > 1 ? 'step_to_points' : 'step_to_point', multipliers.step),
      topic('MapPin', 'check_in_to_points', multipliers.checkIn),
    ],
  };
}

/** The page's sections. Participants get the ranking first, others the description. */
export function sectionsOf(context: GatewayContext, challenge: Challenge): Section[] {
  const { world, member } = context;
  const hasJoined = isParticipant(challenge, member);
  const about: Section = {
    __typename: 'ChallengeDetailsAboutSection',
    title: t('challenge_page.sections.about'),
    translatableDescription: label(challenge.description),
  };
  const scores: Section[] = [];
  // Before the start there is nothing to rank. Someone who has not joined can still get this
  // section if `maySeeScores` allows it, which is why the test is not `hasJoined`.
  if (phaseOf(world, challenge) !== 'upcoming' && maySeeScores(challenge, member)) {
    const title = t('challenge_page.sections.leaderboard');
    scores.push({ __typename: 'ChallengeDetailsUserRankingSection', title });
  }
  // The metric must match the check in `challengeUserPerformance`, which answers other metrics
  // with a failure.
  if (hasJoined && challenge.metric === 'check_ins') {
    const title = t('challenge_page.sections.performance');
    scores.push({ __typename: 'ChallengeDetailsUserPerformanceSection', title });
  }
  // A participant in a running points challenge gets leaderboard, about, tutorial. Someone outside
  // who may see the scores gets about, leaderboard, tutorial.
  return [
    ...(hasJoined ? [...scores, about] : [about, ...scores]),
    ...(challenge.metric === 'points' ? [pointsTutorial(context, challenge)] : []),
  ];
}
