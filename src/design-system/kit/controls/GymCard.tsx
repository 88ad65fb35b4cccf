/*
 * Builds on `Card` to show a framed picture, a title and the caller's content from top to bottom,
 * each left out together with its margin when it isn't given.
 */
import type { ReactElement, ReactNode } from 'react';
import { useNivra } from '../../theme';
import { Box, Text } from '../core';
import { Card, type CardProps } from './Card';

type GymCardProps = Omit<CardProps, 'as'> & { avatar?: ReactNode; title?: ReactNode };

/** A partner's picture and name, with the caller's content below. */
export function GymCard({ avatar, title, children, ...props }: GymCardProps): ReactElement {
  // The spacing is that of the theme's check-in look. The remaining properties, `style` among
  // them, go to `Card` itself, so they act on the whole card.
  const look = useNivra().components.card.gym.checkIn;
  const { border } = look.avatar;

  return (
    <Card {...props}>
      {avatar && (
        <Box
          mb={look.header.margin.bottom}
          alignSelf="flex-start"
          overflow="hidden"
          bRadius={border.radius}
          b={border.width}
          bc="elements.lineAndBorders"
        >
          {avatar}
        </Box>
      )}
      {title && (
        <Text.H5 fontWeight={look.title.font.weight} mb={look.title.margin.bottom}>
          {title}
        </Text.H5>
      )}
      {children && <Box mt={look.content.margin.top}>{children}</Box>}
    </Card>
  );
}

GymCard.displayName = 'GymCard';
