/*
 * Lays out a result's details in one row, each drawn by the component that the caller passes. With
 * a limit, only the first items are drawn and the rest are summed up in a count at the end.
 */
import {
  type ComponentPropsWithRef,
  type ComponentType,
  Fragment,
  type ReactElement,
  type ReactNode,
} from 'react';
import type { View } from 'react-native';
import { Box } from '../../kit/core';
import { Text } from '../Text';

/**
 * The id is the React key, so it must be unique among the items.
 */
type Item = { id: string | number; children: ReactNode };

type ResultDetailsProps = Omit<ComponentPropsWithRef<typeof View>, 'children' | 'style'> & {
  items: readonly Item[];
  renderItem: ComponentType<{ children: ReactNode }>;
  /** The number of items that are drawn; the others are only counted. 0 draws all. */
  limit?: number;
  /** Separates the items by dots. */
  dots?: boolean;
};

export function ResultDetails({
  items,
  renderItem: Detail,
  limit = 0,
  dots = false,
  accessible = false,
  ...others
}: ResultDetailsProps): ReactElement {
  // With five items and a limit of 2, two are drawn and the row ends in + 3. A negative limit
  // draws all, as 0 does.
  const drawn = limit > 0 ? items.slice(0, limit) : items;
  const hidden = items.length - drawn.length;

  return (
    <Box {...others} accessible={accessible} flexDirection="row" alignItems="center" gap={4} mv={4}>
      {drawn.map(({ id, children }, index) => (
        <Fragment key={id}>
          <Detail>{children}</Detail>
          {dots && index < drawn.length - 1 && (
            <Text variant="body2" color="deep">
              {'•'}
            </Text>
          )}
        </Fragment>
      ))}
      {hidden > 0 && (
        <Text variant="body2" color="deep" mh={4}>
          {`+ ${hidden}`}
        </Text>
      )}
    </Box>
  );
}

ResultDetails.displayName = 'Result.Details';
