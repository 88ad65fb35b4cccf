import type { ReactElement } from 'react';
import { Pressable } from 'react-native';
import { Box, type BoxProps, Text } from '../core';

export type EventCardProps = Omit<BoxProps, 'as' | 'children'> & {
  date: { day: string; dayOfWeek: string; month: string };
  small?: boolean;
  active?: boolean;
  event?: { name: string; place: string; time: string } | false;
  link?: string;
  onLinkPress?: () => void;
};

export function EventCard({
  date,
  small: _small,
  active: _active,
  event: _event,
  link: _link,
  onLinkPress: _onLinkPress,
  ...props
}: EventCardProps): ReactElement {
  return (
    <Box as={Pressable} {...props}>
      <Text.H5 bold>{date.day}</Text.H5>
    </Box>
  );
}

EventCard.displayName = 'EventCard';
