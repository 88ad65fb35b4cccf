/*
 * Draws one participant of a ranking as a row: the position, a round picture, the name with a tag
 * for the user's own row, and a translated score line with a check mark once the goal is reached.
 * All of it comes from the fragment in row, and nothing is fetched or kept here. Presses go to the
 * caller's onPress, and the exported tracking parameters aren't used by the row itself.
 */
import { RemoteImage } from '@/components/media';
import { icons } from '@/design-system/assets';
import { Box, Icon, Tag, Text } from '@/design-system/kit';
import { fieldsOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import type { UserRankingFragment } from './documents.generated';

export const leaderboardEventParams = {
  journey: 'challenges',
  step: 'leaderboard',
  feature: 'challenges',
  screen: 'challenges',
  label: 'challenges',
};

/** A participant's row. It doesn't look like a button, because a press is only tracked. */
export function UserRanking({ row, onPress }: { row: UserRankingFragment; onPress: () => void }) {
  const { t } = useTranslation('challenge');
  const { position, userName, isCurrentUser, goalAchieved, label } = row;
  // Podium entries get the larger heading type and the rest body text. The choice rests on
  // __typename, so test data must carry it too.
  const Rank = row.__typename === 'PodiumChallengeUserRankingPosition' ? Text.H4 : Text.Body2;
  const { metric } = fieldsOf(label?.params);

  // A position of null or 0 draws no rank, and the picture moves to the left edge. The ternary
  // matters: with && a 0 would be rendered as a bare number, which React Native doesn't accept
  // outside a text.
  return (
    <Box
      testID={isCurrentUser ? 'own-ranking' : 'ranking'}
      tabIndex={-1}
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      minHeight={64}
    >
      {position ? (
        <Rank bold numberOfLines={1} width={48}>
          {position}
        </Rank>
      ) : null}
      <RemoteImage
        uri={row.avatarImageUrl}
        width={32}
        height={32}
        bRadius="circle"
        bg="lightNew"
        fallback={<Icon as={icons.User} size="small" fill="relax" />}
      />
      <Box flex={1} ml="xsmall">
        <Box flexDirection="row" alignItems="center" gap="xxsmall">
          <Text.Body2 bold numberOfLines={1} flexShrink={1}>
            {userName ?? t('challenge_page.leaderboard.unknown_member')}
          </Text.Body2>
          {isCurrentUser && (
            <Tag.Informative small>{t('challenge_page.leaderboard.you')}</Tag.Informative>
          )}
        </Box>
        <Box flexDirection="row" alignItems="center" gap="xxxsmall">
          {label && (
            <Text.Caption color={goalAchieved ? 'hopeNew' : 'text.secondary'}>
              {t(label.key, { userCurrentScore: row.score, metric })}
            </Text.Caption>
          )}
          {goalAchieved && <Icon as={icons.CheckFilled} size="small" fill="hopeNew" />}
        </Box>
      </Box>
    </Box>
  );
}
