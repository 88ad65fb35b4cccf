/*
 * Draws one row of a list, with an optional icon before the texts, an optional arrow after them
 * and a thin line below. It turns the icon and arrow props into the elements that Row takes as
 * before and after, and passes the props it does not use on to Row.
 */
import type { ElementType, ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { icons } from '../../assets';
import { Box } from '../../kit/core';
import { Icon, type IconProps } from '../Icon';
import { type ColorName, kitTokens } from '../theme';
import { Row, type RowProps } from './Row';

const { colors, spacing } = kitTokens;

type ListItemProps = Omit<RowProps, 'after' | 'before' | 'bold' | 'left' | 'style'> & {
  /**
   * Drawn only if it is a function; an object, such as what memo returns, gives no icon.
   */
  left?: ElementType;
  iconColor?: ColorName;
  iconSize?: IconProps['size'];
  showRightArrow?: boolean;
  rightArrowColor?: ColorName;
  rightArrowSize?: IconProps['size'];
  /**
   * The value section only makes the title bold.
   */
  variant?: 'default' | 'section';
  /**
   * Comes after the item's own paddings, so it can override them.
   */
  style?: StyleProp<ViewStyle>;
};

export function ListItem({
  left,
  iconColor = 'secondary',
  iconSize = 'medium',
  showRightArrow = false,
  rightArrowColor = 'primary',
  rightArrowSize = 'medium',
  variant = 'default',
  style,
  testID = 'list-item',
  ...others
}: ListItemProps): ReactElement {
  return (
    <Box role="listitem">
      <Row
        {...others}
        testID={testID}
        bold={variant === 'section'}
        before={typeof left === 'function' && <Icon as={left} fill={iconColor} size={iconSize} />}
        after={
          showRightArrow && (
            <Box width="large" height="large" alignItems="center" justifyContent="center">
              <Icon as={icons.ArrowRight} fill={rightArrowColor} size={rightArrowSize} />
            </Box>
          )
        }
        style={[{ paddingVertical: spacing.small, paddingHorizontal: spacing.medium }, style]}
      />
      <Box height={1} bg={colors.outlineVariant} />
    </Box>
  );
}

ListItem.displayName = 'List.Item';
