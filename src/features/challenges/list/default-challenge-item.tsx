/*
 * Draws a challenge as a pressable row with its picture, date, title, promoter and status, and
 * opens its page on a press. The texts arrive as labels, either from the server or from the
 * captions, and TranslationText turns them into words. The date label and the picture are exported
 * as parts of their own, and both accept missing values.
 */
import { useNavigation } from '@react-navigation/native';
import { RemoteImage } from '@/components/media';
import { type ServerText, TranslationText } from '@/components/texts';
import { Avatar, Box, type Color, Tag, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { PerformanceTraces } from '@/shell/helpers';
import { trackGiven } from '@/shell/reporting';
import { useConfig } from '@/store';
import { ChallengeTraces } from '../traces';
import { ChallengeStatusValues, toVariant } from '../vocabulary';
import { getPromotedByTranslation } from './captions';
import type { DefaultChallengeItemFragment } from './documents.generated';

/**
 * Draws nothing without a date status. One that has no label is still passed on, so
 * TranslationText has to deal with the missing label.
 */
export function DateStatusLabel({
  dateStatus,
  textColor,
}: {
  dateStatus?: { label?: ServerText | null } | null;
  textColor?: Color;
}) {
  if (!dateStatus) return null;
  return (
    <TranslationText
      as={Text.Caption}
      namespace="profile"
      label={dateStatus.label}
      color={textColor}
      numberOfLines={1}
    />
  );
}

export function AvatarImage({
  imageUrl,
  status,
}: {
  imageUrl?: string | null;
  status?: string | null;
}) {
  // The remote setting chooses between two components. Only the second looks at the status, and it
  // turns the picture grey for ended challenges; both keep the same right margin, so the text
  // stays in line.
  const greysWhenEnded = useConfig('enableGrayscaleChallengeImage');
  if (!greysWhenEnded) return <Avatar src={imageUrl} mr="small" />;
  return (
    <RemoteImage
      uri={imageUrl}
      grayscale={status === ChallengeStatusValues.ENDED}
      width={48}
      height={48}
      bRadius="small"
      bg="elements.selectionAndIcons"
      mr="small"
    />
  );
}

/**
 * The fields are props of their own, so a row from the query can be spread onto the item. The
 * events are optional and come from the screen, because the names differ with the place where the
 * item is shown.
 */
type Props = Omit<DefaultChallengeItemFragment, '__typename'> & {
  events?: { clickstream?: { name: string; params?: Record<string, unknown> } };
};

export function DefaultChallengeItem({
  challengeId,
  imageUrl,
  dateStatus,
  status,
  events,
  translatableTitle,
  promotedBy,
  creatorName,
}: Props) {
  const navigation = useNavigation();
  // Undefined for promoters without a caption; the line is then left out below.
  const promoter = getPromotedByTranslation(promotedBy, creatorName);

  // The trace has to start before the navigation, so that it covers the opening of the page.
  function open() {
    trackGiven(events?.clickstream);
    PerformanceTraces.startTracing(ChallengeTraces.CHALLENGE);
    navigation.navigate('ChallengePage', { challengeId });
  }

  // The title is looked up in the namespace "challenge_info" and the other texts in "profile". A
  // key moved to the wrong namespace wouldn't be found.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={open}
      style={({ pressed }) => ({ opacity: pressed ? 0.8 : 1 })}
    >
      <Box flexDirection="row" ph="medium">
        <AvatarImage imageUrl={imageUrl} status={status?.value} />
        <Box flex={1} gap={2}>
          <DateStatusLabel dateStatus={dateStatus} textColor="text.secondary" />
          <TranslationText namespace="challenge_info" label={translatableTitle} bold />
          {promoter && <TranslationText as={Text.Caption} namespace="profile" label={promoter} />}
          {status && (
            <TranslationText
              as={Tag.Informative}
              namespace="profile"
              label={status.label}
              variant={toVariant(status.variant)}
              small
              mt={6}
            />
          )}
        </Box>
      </Box>
    </Pressable>
  );
}
