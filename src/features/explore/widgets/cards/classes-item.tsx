/*
 * Draws the card of a class on top of the shared `ResultItem`, with its activities, its trainers
 * and the line for distance and hour. The picture and the type come from the partner, which
 * arrives as unknown data and is therefore read through `fieldsOf` and `textOf`. The trainers'
 * names are worked out first and then handed to a component that chooses the layout by their
 * number.
 */
import { Fragment } from 'react';
import { namesOf, ResultItem, TinyTextIcon } from '@/components/result-item';
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import { fieldsOf, textOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import type { CardProps } from './card-props';

type Props = CardProps<{
  partner?: unknown;
  instructors?: unknown;
  activities?: unknown;
  activitiesLimit?: number;
  formattedDistance?: string | null;
  formattedHour?: string | null;
}>;

const SEPARATOR = ' • ';
const GAP = ' ';

/**
 * The names of a class's trainers: the partner itself if it is one, otherwise the listed
 * instructors.
 */
const getPartnerDetails = ({ partner, instructors }: Props) =>
  namesOf(textOf(fieldsOf(partner).type) === 'pt' ? [partner] : instructors);

/**
 * No names draw nothing, so no empty row is left. A single name gets a label for screen readers
 * and may shrink to fit beside its icon.
 */
function PartnerDetails({ names }: { names: string[] }) {
  const { t } = useTranslation('explore_ux');
  if (names.length === 0) return null;
  if (names.length === 1) {
    return (
      <Box
        accessible
        accessibilityLabel={t('accessibility.instructor', { instructor: names[0] })}
        flexDirection="row"
        alignItems="center"
        gap="xxxsmall"
      >
        <Icon as={icons.UserFilled} size="xsmall" fill="deep" />
        <Text.Small color="deep" numberOfLines={1} flexShrink={1}>
          {names[0]}
        </Text.Small>
      </Box>
    );
  }
  // Several names share one text, so that they are cut off together at the end of a single line.
  // Two names read as icon, name, dot, icon, name, because the separator is skipped before the
  // first.
  return (
    <Text.Small color="deep" numberOfLines={1}>
      {names.map((name, index) => (
        <Fragment key={name}>
          {index > 0 && SEPARATOR}
          <TinyTextIcon as={icons.UserFilled} fill="deep" />
          {GAP + name}
        </Fragment>
      ))}
    </Text.Small>
  );
}

/**
 * The explicit properties follow the spread and so replace the caller's. `onPress` is wrapped to
 * give the caller the card's own properties.
 */
export function ClassesItem(props: Props) {
  return (
    <ResultItem
      {...props}
      imageUrl={textOf(fieldsOf(props.partner).imageUrl)}
      type={textOf(fieldsOf(props.partner).type)}
      onPress={() => props.onPress?.(props)}
    >
      <ResultItem.Activities data={props.activities} limit={props.activitiesLimit} />
      <PartnerDetails names={getPartnerDetails(props)} />
      <ResultItem.Entrances
        variant="deep"
        iconColor="deep"
        distance={props.formattedDistance}
        schedule={props.formattedHour}
      />
    </ResultItem>
  );
}
