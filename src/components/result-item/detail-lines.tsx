/*
 * Draws the small lines below the title of a result card: activity names, a row of distance, time
 * and instructor, the free spots and a tag. Each part accepts missing data and returns null when
 * it has nothing to show, so a caller can place them without testing first. Activities and
 * entrances build their spoken labels apart from the visible text, which may be shortened.
 */
import { AccessibleContainer } from '@/components/accessibility';
import { icons } from '@/design-system/assets';
import { Box, type Color, Icon, Tag as KitTag, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { namesOf } from './names';

const DOT = ' · ';

/** A `limit` of 0 shows every name. */
export function Activities({ data, limit = 3 }: { data: unknown; limit?: number }) {
  const names = namesOf(data);
  if (names.length === 0) return null;
  const shown = limit ? names.slice(0, limit) : names;
  // Five names with a limit of 3 show as three names and " + 2"; the spoken label still has all
  // five.
  const others = names.length - shown.length;
  return (
    <Text.Body2 color="text.secondary" numberOfLines={1} accessibilityLabel={names.join(DOT)}>
      {shown.join(DOT) + (others ? ` + ${others}` : '')}
    </Text.Body2>
  );
}

interface EntrancesProps {
  distance?: string | null;
  schedule?: string | null;
  instructor?: string | null;
  variant?: Color;
  iconColor?: Color;
  showIcon?: boolean;
}

export function Entrances({
  distance,
  schedule,
  instructor,
  variant = 'text.primary',
  iconColor = 'text.primary',
  showIcon = true,
}: EntrancesProps) {
  const { t } = useTranslation('explore_ux');
  // Null and empty parts drop out before joining, so no separator is left over at either end.
  const text = [distance, schedule, instructor].filter(Boolean).join(DOT);
  if (!text) return null;

  // The icon follows the first part present in the order of the text: pin, clock, then person.
  const icon = distance ? icons.PinFilled : schedule ? icons.TimeFilled : icons.UserFilled;
  const spokenTime = (start_date: EntrancesProps['schedule']) =>
    t('accessibility.class_schedule.class_time', { start_date, end_date: '' });
  // An instructor decides the wording first; without one, a time alone and a distance with its
  // time have separate phrases.
  const spokenRow = () => {
    if (instructor) return t('accessibility.class_schedule.instructor', { instructor });
    if (!distance) return spokenTime(schedule);
    return t('accessibility.membership.partner_item_attendances', {
      distance,
      measure_unity: '',
      start_date: schedule,
    });
  };

  return (
    <Box
      accessible
      accessibilityLabel={spokenRow()}
      flexDirection="row"
      alignItems="center"
      gap="xxxsmall"
    >
      {showIcon && <Icon as={icon} size="xsmall" fill={iconColor} />}
      <Text.Body2
        color={variant}
        numberOfLines={1}
        flexShrink={1}
        accessibilityLabel={spokenTime(text)}
      >
        {text}
      </Text.Body2>
    </Box>
  );
}

export function Spots({ availableSpots }: { availableSpots?: number | null }) {
  const { t } = useTranslation('class_schedule');
  // A missing count, 0 and 1 all hide the line; it starts at 2.
  if (!availableSpots || availableSpots <= 1) return null;
  const text = t('spots.available_spots', { availableSpots });
  return (
    <AccessibleContainer>
      <Text.Body2 color="deep" accessibilityLabel={text}>
        {text}
      </Text.Body2>
    </AccessibleContainer>
  );
}

const TAG_VARIANTS = ['informative', 'neutral', 'success', 'attention'] as const;

/** The server names the variant; one that the kit lacks is drawn as informative. */
export function Tag({ children, variant }: { children?: string | null; variant?: string | null }) {
  if (!children) return null;
  return (
    <KitTag.Informative
      small
      variant={TAG_VARIANTS.find((known) => known === variant) ?? 'informative'}
      alignSelf="baseline"
      mv="xxxsmall"
      testID="informative-tag"
    >
      {children}
    </KitTag.Informative>
  );
}
