/*
 * Builds the challenges section of the profile from one query result and four config flags. A
 * banner answer replaces the whole list by an invitation to create a challenge. Otherwise the
 * section stacks an optional highlighted card, then either the participating and next-move blocks
 * or the flat list of eligible challenges, then an optional create link. The ids of the eligible
 * challenges are reported from an effect, whichever of the layouts is drawn.
 */
import { useEffect } from 'react';
import { Box, Divider } from '@/design-system/kit';
import {
  CHALLENGE_LIST_COMPLETE_TRACES,
  challengeListEvents,
  challengeListTranslations,
  DefaultChallengeItem,
  EventNames,
  seeAllSelectedEventParams,
} from '@/features/challenges';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { trackEvent, trackGiven } from '@/shell/reporting';
import { useConfig } from '@/store';
import { type SectionProps, type Success, stringToLabel } from '../../shared/section';
import { SectionHeaderTitle, SeeAllLink } from '../../shared/section-header';
import { ProfileSectionTraces, useProfileTrace } from '../../traces';
import { NextMovesChallenges, ParticipatingChallenges } from './challenge-blocks';
import { CreateChallengeBanner, CreateChallengeLink } from './create-challenge';
import type { EligibleChallengesFragmentFragment as Fragment } from './documents.generated';
import { HighlightedChallenge } from './highlighted-challenge';

type Challenges = Success<Fragment>;

/**
 * The status both filters the target screen and names the link. With 'participating' the testID is
 * see-participating-challenges-button and the status goes into the params; without one it is
 * see-all-challenges-button and no params are sent.
 */
function SeeAll({ status }: { status?: string }) {
  const { t } = useTranslation('profile');

  function open() {
    trackEvent(EventNames.SEE_ALL_SELECTED, seeAllSelectedEventParams);
    // Started before navigating, so the measured time includes the navigation itself.
    PerformanceTraces.startTracing(CHALLENGE_LIST_COMPLETE_TRACES.CHALLENGE_LIST_COMPLETE);
    NavigationService.navigate({
      name: 'ChallengeListComplete',
      params: status ? { status } : undefined,
    });
  }

  return (
    <SeeAllLink testID={`see-${status ?? 'all'}-challenges-button`} onPress={open}>
      {t(challengeListTranslations.header.title.key)}
    </SeeAllLink>
  );
}

/**
 * Copies the shared clickstream params for each challenge and adds its id, leaving the shared
 * event object unchanged. The first divider spans the full width and the later ones are indented.
 * A null list draws nothing.
 */
function EligibleChallenges({ challenges }: { challenges: Challenges['eligibleChallenges'] }) {
  const { name, params } = challengeListEvents.clickstream;
  return challenges?.map((challenge, index) => (
    <Box key={challenge.challengeId} mb="large">
      {index === 0 ? <Divider mb="large" /> : <Divider mb="large" ml="medium" />}
      <DefaultChallengeItem
        {...challenge}
        events={{
          clickstream: { name, params: { ...params, challenge_id: challenge.challengeId } },
        }}
      />
    </Box>
  ));
}

/**
 * Spacing and the see-all link depend on what stands above. Under a highlighted card the blocks
 * get a divider, but only if at least one block follows it, and the participating block may get
 * its own link. Without the card neither appears.
 */
function Blocks({ challenges, isUnderCard }: { challenges: Challenges; isUnderCard: boolean }) {
  const { participatingChallenges: own, nextMovesChallenges: next } = challenges;
  const seeAll = isUnderCard && challenges.showParticipatingSeeAll;
  return (
    <>
      {isUnderCard && (own || next) && <Divider mb="large" />}
      <Box pt={isUnderCard ? 'xxsmall' : 'zero'}>
        {own && (
          <ParticipatingChallenges
            cards={own}
            action={seeAll && <SeeAll status="participating" />}
          />
        )}
        {next && (
          <Box pt={own ? 'xxsmall' : 'zero'}>
            <NextMovesChallenges cards={next} />
          </Box>
        )}
      </Box>
    </>
  );
}

export function ChallengeList({ position, title, sectionData }: SectionProps<Fragment>) {
  const canCreate = useConfig('createIndividualDrivenChallenges');
  const hasCompleteList = useConfig('challengeListComplete');
  const highlights = useConfig('enableHighlightedChallenge');
  const hasBlocks = useConfig('enableChallengeProfileSections');
  // Narrows the union once, so the code below can read the success fields; an answer of another
  // type becomes undefined.
  const challenges =
    sectionData.__typename === 'ListEligibleChallengesSuccess' ? sectionData : undefined;

  // Runs again whenever the challenges object changes identity. The ids are sent as one JSON
  // string: challenges a and b give ["a","b"], and a null list gives [].
  useEffect(() => {
    if (!challenges) return;
    const ids = challenges.eligibleChallenges?.map(({ challengeId }) => challengeId) ?? [];
    trackGiven(challengeListEvents.pageview, { challenges_id: JSON.stringify(ids) });
  }, [challenges]);
  useProfileTrace({ trace: ProfileSectionTraces.CHALLENGE_LIST });

  // Has to stay below the hooks, which must run in the same order on every render. A banner is
  // pointless for members who can't create challenges, so the section disappears for them.
  if (!challenges || (challenges.showBanner && !canCreate)) return null;
  const highlighted = highlights ? challenges.highlightedChallenge : null;

  return (
    <Box pb="xlarge">
      <SectionHeaderTitle
        title={stringToLabel(title)}
        position={position}
        action={hasCompleteList && !challenges.showBanner && <SeeAll />}
      />
      {challenges.showBanner ? (
        <CreateChallengeBanner />
      ) : (
        <>
          {highlighted && <HighlightedChallenge {...highlighted} />}
          {hasBlocks ? (
            <Blocks challenges={challenges} isUnderCard={Boolean(highlighted)} />
          ) : (
            <EligibleChallenges challenges={challenges.eligibleChallenges} />
          )}
          {canCreate && <CreateChallengeLink />}
        </>
      )}
    </Box>
  );
}
