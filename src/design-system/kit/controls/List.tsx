/*
 * Gives `FlatList` the design system's style properties and provides a row with the theme's
 * padding and dividing line. The list and its rows don't depend on each other: the caller draws
 * the rows in `renderItem`.
 */
import type { ReactElement } from 'react';
import { FlatList, type FlatListProps, View, type ViewProps } from 'react-native';
import { useNivra } from '../../theme';
import { Box, type BoxProps, PressTarget, type StyleProps } from '../core';

type ListProps<Item> = StyleProps & FlatListProps<Item>;

/** Screen readers in browsers count only elements with the role "listitem" as items. */
function Cell({ style, children, onLayout }: ViewProps): ReactElement {
  return (
    <View role="listitem" style={style} onLayout={onLayout}>
      {children}
    </View>
  );
}

function ListView<Item>(props: ListProps<Item>): ReactElement {
  // Either spelling of the role counts. The special cell is used only when there are items, and a
  // `CellRendererComponent` from the caller replaces it.
  const isList = props.accessibilityRole === 'list' || props.role === 'list';
  return (
    <Box
      as={FlatList<Item>}
      CellRendererComponent={isList && props.data?.length ? Cell : undefined}
      {...props}
    />
  );
}

type ListItemProps = Omit<BoxProps, 'as'> & { divided?: boolean };

/** Marks the rows for the page's style sheet (`prepareLook`). */
const marked = { dataSet: { row: '' } };

function ListItem({ divided = true, onPress, ...props }: ListItemProps): ReactElement {
  const { border, item } = useNivra().components.list;
  // A general padding from the caller is copied to both axes; otherwise the theme's `pv` and `ph`
  // would still be set beside it.
  const padding = props.p ?? props.padding;
  const look: BoxProps = {
    pv: padding ?? item.padding.vertical,
    ph: padding ?? item.padding.horizontal,
    justifyContent: 'center',
    borderBottomWidth: divided ? border.width : 0,
    borderColor: border.color,
  };
  // Without a handler the row is a plain box, so it isn't offered as something to press and has no
  // minimum height.
  if (!onPress) return <Box {...marked} {...look} {...props} />;
  return (
    <PressTarget {...marked} minHeight={item.minHeight} {...look} onPress={onPress} {...props} />
  );
}

ListView.displayName = 'List';
ListItem.displayName = 'List.Item';

export const List = Object.assign(ListView, { Item: ListItem });
