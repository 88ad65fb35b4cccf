/*
 * Draws two titled blocks of challenge cards for the profile: a column of wide rows, and a Strip
 * of compact cards with a join button. Both take the same card fragment, render its texts through
 * Words and hand presses to openChallenge together with an event of their own block. Each block
 * passes its own pageview event to usePageView when it renders. Neither checks for an empty list,
 * so an empty array still draws the title; the parent decides whether a block is mounted.
 */
import type { ReactNode } from 'react';
import { PressableOpacity } from '@/components/result-item';
import { TranslationText, useCorrectTranslation } from '@/components/texts';
import { Box, Button, Text } from '@/design-system/kit';
import {
  AvatarImage,
  getPromotedByTranslation,
  getTimeLeftTranslation,
  nextMovesChallengesEvents,
  participatingChallengesEvents,
} from '@/features/challenges';
import { useTranslation } from '@/shell/i18n';
import { CardPress } from '../../shared/card-press';
import { Strip } from '../../shared/strip';
import { usePageView } from '../../tracking';
import type { ProfileChallengeCardFragment as Card } from './documents.generated';
import { openChallenge } from './open-challenge';

function Words({ card, numberOfLines }: { card: Card; numberOfLines?: number }) {
  const { status, dateStatus } = card;
  // Both helpers may give nothing. Mapping a missing note to an empty array removes it and narrows
  // the type in one step, so a card without a promoter but with time left yields a single note,
  // and a card with neither shows the title alone.
  const notes = [
    getPromotedByTranslation(card.promotedBy, card.creatorName),
    getTimeLeftTranslation(status, dateStatus?.daysLeft, dateStatus?.hoursLeft),
  ].flatMap((note) => note ?? []);

  return (
    <>
      <TranslationText
        as={Text.Overline}
        namespace="challenge_info"
        label={card.translatableTitle}
        bold
        numberOfLines={numberOfLines}
      />
      {notes.map((note) => (
        <TranslationText
          key={note.key}
          as={Text.SmallestException}
          namespace="profile"
          label={note}
          color="text.secondary"
          mt="xxxsmall"
          numberOfLines={numberOfLines}
        />
      ))}
    </>
  );
}

/**
 * The title may shrink, so a long translation gives up room to the action at the right end instead
 * of pushing it out of the row.
 */
function BlockTitle({ title, action }: { title: string; action?: ReactNode }) {
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      mh="medium"
      mb="large"
    >
      <Text.Overline bold color="text.secondary" flexShrink={1} accessibilityRole="header">
        {title}
      </Text.Overline>
      {action}
    </Box>
  );
}

/**
 * No numberOfLines is passed to Words here: the text column takes the rest of the row and long
 * titles may wrap, unlike in the strip.
 */
function ParticipatingItem(card: Card) {
  return (
    <PressableOpacity
      testID="participating-challenge"
      onPress={() => openChallenge(card.challengeId, participatingChallengesEvents.clickstream)}
    >
      <Box flexDirection="row" ph="medium">
        <AvatarImage imageUrl={card.avatarUrl} status={card.status} />
        <Box flex={1}>
          <Words card={card} />
        </Box>
      </Box>
    </PressableOpacity>
  );
}

export function ParticipatingChallenges({ cards, action }: { cards: Card[]; action?: ReactNode }) {
  const { t } = useTranslation('profile');
  usePageView(participatingChallengesEvents.pageview);
  return (
    <>
      <BlockTitle title={t('challenge_list.participating.title')} action={action} />
      {cards.map((card) => (
        <Box key={card.challengeId} mb="large">
          <ParticipatingItem {...card} />
        </Box>
      ))}
    </>
  );
}

/**
 * The card and its button open the same challenge but report different events, clickstream for the
 * card and join for the button, so the two handlers can't be merged.
 */
function NextMoveItem(card: Card) {
  const { t } = useTranslation('profile');
  // Used for the button's accessibility hint. The visible label is the same on every card, so the
  // hint carries the challenge title to tell them apart.
  const { translate } = useCorrectTranslation('challenge_info', true);
  const { clickstream, join } = nextMovesChallengesEvents;
  return (
    <CardPress
      testID="next-move-challenge"
      onPress={() => openChallenge(card.challengeId, clickstream)}
    >
      <Box flexDirection="row">
        <AvatarImage imageUrl={card.avatarUrl} />
        <Box alignItems="flex-start">
          <Box maxWidth={200}>
            <Words card={card} numberOfLines={1} />
          </Box>
          <Button
            small
            mt="small"
            mb="large"
            accessibilityHint={translate(card.translatableTitle)}
            onPress={() => openChallenge(card.challengeId, join)}
          >
            {t('challenge_list.next_move.cta.join')}
          </Button>
        </Box>
      </Box>
    </CardPress>
  );
}

export function NextMovesChallenges({ cards }: { cards: Card[] }) {
  const { t } = useTranslation('profile');
  usePageView(nextMovesChallengesEvents.pageview);
  return (
    <>
      <BlockTitle title={t('challenge_list.next_move.title')} />
      <Strip
        gap="medium"
        data={cards}
        keyExtractor={({ challengeId }) => challengeId}
        renderItem={({ item }) => <NextMoveItem {...item} />}
      />
    </>
  );
}
