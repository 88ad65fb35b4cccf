/*
 * Draws a view, a pressable or any given component, styled by props that name theme values.
 * `splitProps` separates the style props from the rest; the resulting style is joined with the
 * caller's `style`, and the rest goes to the component untouched by `Box`.
 */
import {
  type ComponentPropsWithRef,
  createElement,
  type ElementType,
  type ReactElement,
} from 'react';
import { type PressableStateCallbackType, View, type ViewProps } from 'react-native';
import { Pressable, type PressableProps } from '@/platform/press-guard';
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

/** The last signature is the one that `styled(Box)` and other wrappers see. */
interface BoxComponent {
  <As extends ElementType>(props: AsBoxProps<As>): ReactElement | null;
  (props: ViewBoxProps): ReactElement | null;
  displayName?: string;
}

export type BoxProps = ViewBoxProps;

/** Merges the box's style with that of a `Pressable`, which may be a function. */
function join(own: object | undefined, style: PressableProps['style']) {
  // With one side missing, the other is returned as it is, without a new array.
  if (!own || !style) return own ?? style;
  // The caller's style comes last, so it overrides the box's style props.
  if (typeof style !== 'function') return [own, style];
  return (state: PressableStateCallbackType) => [own, style(state)];
}

export const Box: BoxComponent = ({ as, style, ...props }: ViewBoxProps) => {
  // An explicit `as` wins even when there is an `onPress`.
  const Component: ElementType = as ?? (props.onPress ? Pressable : View);
  const { style: own, rest } = splitProps(useNivra(), styleTable, props);
  return createElement(Component, { ...rest, style: join(own, style) });
};

Box.displayName = 'Box';
