/*
 * Draws one challenge as a large picture card with title, promoter, time left, goal and a join
 * button, and the number of participants below it. Raw fields first pass through small formatters
 * that return undefined when there is nothing to say, and the markup leaves out the matching row.
 * Pressing the card or the button opens the same challenge; only the event name differs.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { RemoteImage } from '@/components/media';
import { DIMENS } from '@/components/style-constants';
import { type ServerText, TranslationText, useCorrectTranslation } from '@/components/texts';
import { icons, palette } from '@/design-system/assets';
import { Avatar, Box, Button, Icon, Text } from '@/design-system/kit';
import {
  ChallengeTypeValues,
  getPromotedByTranslation,
  getTimeLeftTranslation,
  seeAllSelectedEventParams,
  toTranslationObject,
} from '@/features/challenges';
import { type Namespace, useTranslation } from '@/shell/i18n';
import { formatNumber } from '@/shell/numbers';
import { CardPress } from '../../shared/card-press';
import type { HighlightedChallengeFragmentFragment } from './documents.generated';
import { openChallenge } from './open-challenge';

type Challenge = NonNullable<HighlightedChallengeFragmentFragment['highlightedChallenge']>;

/**
 * Also sets the indent of the goal row: 32 + 16 = 48 places it past the avatar. On a narrow screen
 * the avatar is left out and the indent drops to 0, so both must change together.
 */
const AVATAR_SIZE = 32;
const DOT = '•';
/**
 * Serves as the width of each dot and, negated, as the left margin of the wrapping row. A dot that
 * begins a line therefore covers -12 to 0 and is clipped, while the text after it starts at
 * exactly 0. Different values would show part of the dot or cut the text.
 */
const DOT_WIDTH = 12;

const EventNames = {
  HIGHLIGHTED_CHALLENGE_SELECTED: 'profile_highlighted_challenge_selected',
  HIGHLIGHTED_CHALLENGE_JOIN: 'profile_highlighted_challenge_join',
};
/**
 * Overrides the section of the shared params, if they have one, so both events of this card are
 * counted under it.
 */
const defaultEventParams = { ...seeAllSelectedEventParams, section: 'highlighted_challenge' };

/**
 * A goal of 0 or null gives undefined, which hides the goal row and also changes the bottom
 * padding of the text row from 2 to 'small'. The metric is itself a translation object nested in
 * the params, so its name is translated along with the sentence. A SOLO challenge uses the
 * your_goal text, any other type the goal text.
 */
function getFormattedGoal({ goal, type, metric }: Challenge) {
  if (!goal) return undefined;
  const whose = type === ChallengeTypeValues.SOLO ? 'your_goal' : 'goal';
  return toTranslationObject(`challenge_page.options.${whose}`, {
    goal: formatNumber(goal),
    metric: toTranslationObject(`challenge_page.metrics.${metric}`),
  });
}

/**
 * The total arrives as a string, and '0' is truthy, so zero needs its own comparison. '1' picks
 * the singular text without params; '12' picks the counter text with total '12'.
 */
function getFormattedTotalParticipants(total: string | null) {
  if (!total || total === '0') return undefined;
  return total === '1'
    ? toTranslationObject('challenge_list.highlighted.one_participant_counter')
    : toTranslationObject('challenge_list.highlighted.participant_counter', { total });
}

/** Darkens the picture so that white texts are readable. */
function Shade() {
  // Two hex digits are appended as alpha: 00 is clear, B8 is 184/255 or about 72%, EB is 235/255
  // or about 92%. The top tenth of the picture stays clear and the shade deepens towards the
  // bottom, where the texts stand. This works only while the palette colour is a six-digit hex
  // string.
  const ink = palette.staminaNew;
  return (
    <LinearGradient
      colors={[`${ink}00`, `${ink}B8`, `${ink}EB`]}
      locations={[0.1, 0.55, 1]}
      style={StyleSheet.absoluteFill}
    />
  );
}

/**
 * The caller names the namespace because the labels come from different ones: promoter and time
 * left from 'profile', the goal from 'challenge'.
 */
function Note({ label, namespace }: { label?: ServerText; namespace: Namespace }) {
  return (
    <TranslationText
      as={Text.SmallestException}
      namespace={namespace}
      label={label}
      color="white"
      numberOfLines={2}
    />
  );
}

export function HighlightedChallenge(challenge: Challenge) {
  const { t } = useTranslation('profile');
  const { translate } = useCorrectTranslation('challenge_info', true);
  // dateStatus may be null, and the optional chaining then passes undefined for both days and
  // hours. The helper decides from the status whether a text is still possible.
  const { challengeId, status, dateStatus } = challenge;
  const promoter = getPromotedByTranslation(challenge.promotedBy, challenge.creatorName);
  const timeLeft = getTimeLeftTranslation(status, dateStatus?.daysLeft, dateStatus?.hoursLeft);
  const goal = getFormattedGoal(challenge);
  // Drawn outside CardPress, so pressing the participants line doesn't open the challenge.
  const participants = getFormattedTotalParticipants(challenge.totalParticipants);
  // Beside the button a small phone has room for the texts or for the logo, but not for both.
  const isNarrow = useWindowDimensions().width < 360;
  // One opener for card and button. The join button only opens the challenge page under another
  // event name; it doesn't join by itself.
  const open = (name: string) => openChallenge(challengeId, { name, params: defaultEventParams });

  return (
    <Box ph="medium" mb="xsmall">
      <CardPress
        testID="highlighted-challenge-pressable"
        activeOpacity={DIMENS.activeOpacity}
        onPress={() => open(EventNames.HIGHLIGHTED_CHALLENGE_SELECTED)}
      >
        <Box bRadius="small" overflow="hidden" justifyContent="flex-end" style={styles.picture}>
          <RemoteImage uri={challenge.imageUrl} priority="high" style={StyleSheet.absoluteFill} />
          <Shade />
          <Box
            flexDirection="row"
            alignItems="center"
            gap="small"
            p="small"
            pb={goal ? 2 : 'small'}
          >
            {!isNarrow && (
              <Avatar src={challenge.avatarUrl} width={AVATAR_SIZE} height={AVATAR_SIZE} />
            )}
            <Box flex={1} gap={2}>
              <TranslationText
                as={Text.Body2}
                namespace="challenge_info"
                label={challenge.translatableTitle}
                bold
                color="white"
                numberOfLines={2}
              />
              {/* Each text has a dot before it. Where a text begins a line, its dot is outside the
                  box and cut off. */}
              <Box overflow="hidden">
                <Box flexDirection="row" flexWrap="wrap" ml={-DOT_WIDTH}>
                  {[promoter, timeLeft].map((label) =>
                    label ? (
                      <Box key={label.key} flexDirection="row" maxWidth="100%">
                        <Text.SmallestException
                          aria-hidden
                          color="white"
                          width={DOT_WIDTH}
                          textAlign="center"
                        >
                          {DOT}
                        </Text.SmallestException>
                        <Box flexShrink={1}>
                          <Note namespace="profile" label={label} />
                        </Box>
                      </Box>
                    ) : null,
                  )}
                </Box>
              </Box>
            </Box>
            <Button
              small
              alignSelf="center"
              testID="highlighted-challenge-join"
              accessibilityHint={translate(challenge.translatableTitle)}
              onPress={() => open(EventNames.HIGHLIGHTED_CHALLENGE_JOIN)}
            >
              {t('challenge_list.highlighted.join')}
            </Button>
          </Box>
          {goal && (
            <Box
              flexDirection="row"
              alignItems="center"
              gap="xxxsmall"
              ml={isNarrow ? 0 : AVATAR_SIZE + 16}
              ph="small"
              pb="small"
            >
              <Icon as={icons.Checkin} size="xsmall" fill="white" />
              <Note namespace="challenge" label={goal} />
            </Box>
          )}
        </Box>
      </CardPress>
      {participants && (
        <Box
          flexDirection="row"
          alignItems="center"
          justifyContent="center"
          gap="xxxsmall"
          mt="xsmall"
        >
          <Icon as={icons.FamilyMember} size="xsmall" fill="secondary" />
          <TranslationText
            as={Text.SmallestException}
            namespace="profile"
            label={participants}
            color="text.secondary"
          />
        </Box>
      )}
    </Box>
  );
}

/**
 * The height follows the width: a card 340 wide is 170 high. The image and the shade fill this box
 * absolutely, so the box must get its size from here and not from them.
 */
const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 2 } });
