/*
 * Shows an average score as a row of stars, each an empty star with a filled copy on top that is
 * cut to the earned width.
 */
import type { ReactElement } from 'react';
import { icons } from '../../assets';
import { useNivra } from '../../theme';
import { Box, type BoxProps, Icon } from '../core';

const STARS = [1, 2, 3, 4, 5];

type RatingProps = Omit<BoxProps, 'as' | 'children'> & {
  /** The average score, from 0 to 5. */
  value: number;
  icon?: { size?: number };
};

export function Rating({ value, icon, ...props }: RatingProps): ReactElement {
  const { empty, fill, gap, size: usual } = useNivra().components.rating;
  const size = icon?.size ?? usual;
  // `|| 0` turns NaN into 0, and the limits keep the score within the row. With 3.4, stars one to
  // three are full, the fourth shows 3.4 - 4 + 1 = 0.4 of its width, and the fifth gives -0.6,
  // raised to 0.
  const score = Math.min(Math.max(value || 0, 0), STARS.length);

  return (
    <Box
      flexDirection="row"
      gap={gap}
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${Math.round(score * 10) / 10}/${STARS.length}`}
      {...props}
    >
      {STARS.map((star) => (
        <Box key={star} width={size} height={size}>
          <Icon as={icons.StarFilled} size={size} fill={empty} />
          <Box
            position="absolute"
            height={size}
            width={size * Math.min(Math.max(score - star + 1, 0), 1)}
            overflow="hidden"
          >
            <Icon as={icons.StarFilled} size={size} fill={fill} />
          </Box>
        </Box>
      ))}
    </Box>
  );
}

Rating.displayName = 'Rating';
