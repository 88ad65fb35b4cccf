import {
  type ComponentPropsWithRef,
  createElement,
  type ElementType,
  type ReactElement,
} from 'react';
import { View, type ViewProps } from 'react-native';
import { useNivra } from '../../theme';
import { splitProps } from './split-props';
import { type StyleProps, styleTable } from './style-props';

type ViewBoxProps = StyleProps &
  Omit<ComponentPropsWithRef<typeof View>, keyof StyleProps | 'style'> & {
    style?: ViewProps['style'];
    as?: ElementType;
    onPress?: () => void;
  };

type AsBoxProps<As extends ElementType> = { as: As } & StyleProps &
  Omit<ComponentPropsWithRef<As>, keyof StyleProps | 'as'>;

/** The last signature is the one that wrappers such as `styled(Box)` see. */
export interface BoxComponent {
  <As extends ElementType>(props: AsBoxProps<As>): ReactElement | null;
  (props: ViewBoxProps): ReactElement | null;
  displayName?: string;
}

export type BoxProps = ViewBoxProps;

export const Box: BoxComponent = ({ as: Component = View, style, ...props }: ViewBoxProps) => {
  const { style: own, rest } = splitProps(useNivra(), styleTable, props);
  return createElement(Component, { ...rest, style: own && style ? [own, style] : (own ?? style) });
};

Box.displayName = 'Box';
