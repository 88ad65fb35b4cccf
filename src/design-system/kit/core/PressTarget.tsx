import type { ComponentPropsWithRef, ReactElement } from 'react';
import { type PressableStateCallbackType, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/platform/press-guard';
import { useNivra } from '../../theme';
import { splitProps } from './split-props';
import { type StyleProps, styleTable } from './style-props';
import { useSaidWaiting } from './waiting';

type PressableProps = ComponentPropsWithRef<typeof Pressable>;

export type PressTargetProps = StyleProps &
  Omit<PressableProps, keyof StyleProps | 'disabled'> & {
    disabled?: boolean;
    /** How far the touch area reaches beyond the element, measured from inside its border. */
    reach?: number;
  };

/** Browsers have no hit slop, so an invisible view around the element enlarges it. */
function around(reach: number): ViewStyle {
  return { position: 'absolute', top: -reach, right: -reach, bottom: -reach, left: -reach };
}

/**
 * The base of every control: a pressable with a name, states, keyboard support and a touch area
 * that is large enough.
 */
export function PressTarget({
  children,
  reach = 0,
  style,
  ...props
}: PressTargetProps): ReactElement {
  useSaidWaiting(Boolean(props.accessibilityState?.busy));
  const role = { accessibilityRole: 'button', ...props };
  const { style: own, rest } = splitProps(useNivra(), styleTable, role);
  const look = (state: PressableStateCallbackType) => [
    own,
    typeof style === 'function' ? style(state) : style,
  ];

  const room = reach > 0 && <View style={around(reach)} />;

  return (
    <Pressable hitSlop={reach} {...rest} style={look}>
      {(state) => (
        <>
          {room}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}
