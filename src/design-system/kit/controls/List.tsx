import type { ReactElement, ReactNode } from 'react';
import { FlatList, type FlatListProps, Pressable } from 'react-native';
import { Box, type BoxProps, type StyleProps } from '../core';
import { Divider } from './Divider';

export type ListProps<Item> = StyleProps & FlatListProps<Item>;

function ListView<Item>(props: ListProps<Item>): ReactElement {
  return <Box as={FlatList<Item>} {...props} />;
}

export type ListItemProps = Omit<BoxProps, 'as'> & { children?: ReactNode; divided?: boolean };

function ListItem({ divided = true, onPress, ...props }: ListItemProps): ReactElement {
  return (
    <>
      {onPress ? <Box as={Pressable} onPress={onPress} {...props} /> : <Box {...props} />}
      {divided && <Divider />}
    </>
  );
}

export const List = Object.assign(ListView, { Item: ListItem });
