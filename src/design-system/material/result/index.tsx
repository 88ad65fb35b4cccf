/*
 * Draws a result as a row: an avatar, a column of texts and a detail at the end. The column holds,
 * from top to bottom, the attendances, the partner's name with its badge, the entrances and the
 * children. Facts draws both lists of icons with texts, which differ only in their text style.
 * Result.Details and Result.Tags are attached to the row component and are not drawn by it.
 */
import type { ComponentPropsWithRef, ReactElement, ReactNode } from 'react';
import type { View } from 'react-native';
import { Box } from '../../kit/core';
import { Text, type TextProps } from '../Text';
import { ResultDetails } from './ResultDetails';
import { ResultTags } from './ResultTags';

/**
 * The description is also the React key, so it must differ within one list.
 */
type Fact = { icon: ReactNode; description: string };

/**
 * The row sets its own test ID, result, so the type takes none from the caller.
 */
type ResultProps = Omit<ComponentPropsWithRef<typeof View>, 'style' | 'testID'> & {
  avatar?: ReactNode;
  attendances?: readonly Fact[];
  partnerName?: string;
  badgeIcon?: ReactNode;
  entrances?: readonly Fact[];
  rowDetail?: ReactNode;
  /** A line under the row. */
  divided?: boolean;
};

/**
 * Each list is one accessible element, so a screen reader reads its texts together.
 */
function Facts({ facts = [], look }: { facts?: readonly Fact[]; look: TextProps }) {
  return (
    <Box accessible flexDirection="row" flexWrap="wrap" alignItems="center">
      {facts.map(({ icon, description }) => (
        <Box key={description} flexDirection="row" alignItems="center">
          {icon}
          <Text {...look} mh={6}>
            {description}
          </Text>
        </Box>
      ))}
    </Box>
  );
}

function ResultRow({
  avatar,
  attendances,
  partnerName,
  badgeIcon,
  entrances,
  children,
  rowDetail,
  divided = false,
  accessible = false,
  ...others
}: ResultProps): ReactElement {
  return (
    <Box
      {...others}
      accessible={accessible}
      testID="result"
      justifyContent="space-between"
      borderBottomWidth={divided ? 1 : 0}
      bc="light"
    >
      <Box flexDirection="row" justifyContent="space-between">
        {avatar && <Box>{avatar}</Box>}
        <Box flex={1} left="small">
          <Facts facts={attendances} look={{ variant: 'caption', color: 'deep' }} />
          <Box flexDirection="row" alignItems="center" pv="xxxsmall">
            <Text variant="body1" bold flexShrink={1}>
              {partnerName}
            </Text>
            {badgeIcon}
          </Box>
          <Facts facts={entrances} look={{ variant: 'body2', color: 'secondary' }} />
          {children}
        </Box>
        {rowDetail}
      </Box>
    </Box>
  );
}

export const Result = Object.assign(ResultRow, {
  displayName: 'Result',
  Details: ResultDetails,
  Tags: ResultTags,
});
