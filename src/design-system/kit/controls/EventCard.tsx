/*
 * Draws a date either as a small `DateTile` or as a wide card with the date on the left and the
 * event on the right. The drawing is built first, then wrapped in a `PressTarget` if there is an
 * `onPress` or in a plain box if not. A wide card with a link gets one more box, which lays the
 * link button over the card's lower right corner.
 */
import type { ReactElement } from 'react';
import { icons } from '../../assets';
import { useNivra } from '../../theme';
import { Box, type BoxProps, Button, Icon, PressTarget, Text } from '../core';
import { Card } from './Card';
import { DateTile } from './DateTile';

type EventDate = { day: string; dayOfWeek: string; month: string };
type EventDetails = { name: string; place: string; time: string };

type EventCardProps = Omit<BoxProps, 'as' | 'children'> & {
  date: EventDate;
  small?: boolean;
  /** Whether it is the chosen one. Left out where a press opens something and chooses nothing. */
  active?: boolean;
  /**
   * `false` is allowed so that a caller can write a condition with `&&`. Without an event the wide
   * card keeps its empty right part, and the small one shows a paler dot if it can be pressed.
   */
  event?: EventDetails | false;
  /**
   * Shown on the wide card only; an empty text means no link.
   */
  link?: string;
  onLinkPress?: () => void;
};

const HEIGHT = 104;
const WIDTH = 280;

/**
 * The left part of the wide card. It rounds only its left corners, and the part beside it only the
 * right ones, so that together they follow the card's outline.
 */
function DateBox({ date: { day, dayOfWeek, month } }: { date: EventDate }): ReactElement {
  return (
    <Box
      width={56}
      alignItems="center"
      justifyContent="center"
      bg="primary"
      b="small"
      bc="primary"
      borderTopLeftRadius="regular"
      borderBottomLeftRadius="regular"
    >
      <Box height="small" justifyContent="center">
        <Text.Caption inverted>{month}</Text.Caption>
      </Box>
      <Text.H5 bold inverted mv="xxxsmall">
        {day}
      </Text.H5>
      <Text.Caption inverted>{dayOfWeek.toUpperCase()}</Text.Caption>
    </Box>
  );
}

/**
 * With a link, the row with the time takes at most half the width. The link is laid over the card
 * and takes no room in the layout, so a long time would otherwise run beneath it.
 */
function Info({ event, hasLink }: { event: EventDetails; hasLink: boolean }): ReactElement {
  const { fill } = useNivra().components.card.event.icon;
  return (
    <>
      <Text.Body2 size="small" bold numberOfLines={1} mb="xxxsmall">
        {event.name}
      </Text.Body2>
      <Text.Caption color="deep" numberOfLines={1} width={180} mb="xsmall">
        {event.place}
      </Text.Caption>
      <Box flexDirection="row" alignItems="center" maxWidth={hasLink ? '50%' : '100%'}>
        <Icon as={icons.Time} fill={fill} size="small" mr={5} />
        <Text.Caption numberOfLines={1} flexShrink={1}>
          {event.time}
        </Text.Caption>
      </Box>
    </>
  );
}

/** A date to choose, or a date beside what happens on it. */
export function EventCard({
  date,
  small = false,
  active,
  event,
  link = '',
  onLinkPress,
  onPress,
  ...props
}: EventCardProps): ReactElement {
  // The card's own padding is set to zero because the parts inside reach its edges and bring their
  // own padding and borders.
  const frame = (
    <Card
      hasShadow={false}
      flexDirection="row"
      height={HEIGHT}
      width={small ? 'xxxlarge' : WIDTH}
      bRadius="regular"
      p="zero"
    >
      {small ? (
        <DateTile date={date} active={!!active} hasEvent={Boolean(event)} pressable={!!onPress} />
      ) : (
        <>
          <DateBox date={date} />
          <Box
            flex={1}
            p="small"
            pl="xsmall"
            b="small"
            bc="elements.lineAndBorders"
            borderTopRightRadius="regular"
            borderBottomRightRadius="regular"
          >
            {event && <Info event={event} hasLink={link !== ''} />}
          </Box>
        </>
      )}
    </Card>
  );
  // Shared by both wrappers, so that a card has the same place and shape whether or not it can be
  // pressed. The caller's props follow it and can override it.
  const place = { alignSelf: 'flex-start', mr: 'xxsmall', bRadius: 'regular' } as const;
  // `active` is passed on as it is: left undefined, it reports neither a chosen nor an unchosen
  // card. The small tile needs a plain boolean and gets `!!active`.
  const card = onPress ? (
    <PressTarget onPress={onPress} accessibilityState={{ selected: active }} {...place} {...props}>
      {frame}
    </PressTarget>
  ) : (
    <Box {...place} {...props}>
      {frame}
    </Box>
  );
  // With a link, the caller's props stay on the inner card and don't reach the outer box, which
  // exists only to anchor the button.
  if (small || !link) return card;

  // Next to the card and not inside it, because screen readers don't find a button inside a button.
  return (
    <Box alignSelf="flex-start">
      {card}
      <Box position="absolute" right={24} bottom={11}>
        <Button.Link small secondary onPress={onLinkPress}>
          {link}
        </Button.Link>
      </Box>
    </Box>
  );
}

EventCard.displayName = 'EventCard';
