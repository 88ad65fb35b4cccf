/*
 * Draws a pill with a label, up to two icons and a count, in a look chosen from `selected` and
 * `disabled`. The outer `PressTarget` takes the press and the state for screen readers, and the
 * inner box has the visible shape. A caller's `accessibilityState` is merged over the `selected`
 * that the chip reports.
 */
import type { ElementType, ReactElement, ReactNode } from 'react';
import { hexToRgb } from '../../assets';
import { useNivra } from '../../theme';
import { Box, Icon, PressTarget, type PressTargetProps, Text } from '../core';
import { Counter } from './Counter';

type ChipsProps = PressTargetProps & {
  children?: ReactNode;
  selected?: boolean;
  /** A count that shows while the chip is selected. */
  counter?: number;
  /** The first icon comes after the label, the second before it. */
  icons?: readonly (ElementType | undefined)[];
  /**
   * Used as the press handler unless `onPress` is given, which wins; the two are never both
   * called.
   */
  onToggle?: PressTargetProps['onPress'];
};

const HEIGHT = 32;

const FADED = 'elements.selectionAndIcons';

/**
 * A greyed chip still takes presses, since its owner decides what they do. It is therefore not
 * marked as disabled, which would make the system ignore the press.
 */
export function Chips({
  children,
  selected = false,
  counter,
  icons: [after, before] = [],
  disabled = false,
  onToggle,
  onPress = onToggle,
  accessibilityState,
  ...props
}: ChipsProps): ReactElement {
  // The border needs the colour's value, since `hexToRgb` can't add an opacity to a name such as
  // `secondary`.
  const { colors } = useNivra();
  // An icon without a label gets the same padding on all sides, and no gap, so that it sits in the
  // middle.
  const justAnIcon = Boolean(after || before) && !children;
  const lively = selected ? 'white' : 'secondary';
  const faded = selected ? 'light' : FADED;
  // The icons' colour in four cases: white when selected, `light` when selected and greyed,
  // `secondary` when neither, and the faded tone when only greyed.
  const fill = disabled ? faded : lively;
  // Undefined unless greyed, so that `??` falls through to the usual colour. The border turns grey
  // in either state, but the ground of a selected chip stays `secondary`.
  const grey = disabled ? 'elements.backgroundAndDisabled' : undefined;
  const gap = children ? 'xxxsmall' : 'zero';
  // A selected or greyed chip sets its label in another text style than a plain one.
  const Label = selected || disabled ? Text.Overline : Text.Caption;
  const padding = justAnIcon
    ? ({ p: 'xxsmall' } as const)
    : ({ pv: 'xxxsmall', ph: 'xsmall' } as const);

  return (
    <PressTarget
      reach={6}
      mr="xxsmall"
      bRadius="circle"
      onPress={onPress}
      accessibilityState={{ selected, ...accessibilityState }}
      {...props}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="flex-start"
        height={HEIGHT}
        maxWidth={216}
        {...padding}
        b="small"
        bRadius="circle"
        bc={grey ?? hexToRgb(colors.secondary, 0.4)}
        bg={selected ? 'secondary' : (grey ?? 'white')}
        overflow="hidden"
      >
        {before && <Icon as={before} width="small" height="small" fill={fill} mr={gap} />}
        {children && (
          <Label
            numberOfLines={1}
            flexShrink={1}
            color={selected ? 'white' : disabled ? FADED : 'text.primary'}
          >
            {children}
          </Label>
        )}
        {selected && !disabled && Boolean(counter) && <Counter value={counter ?? 0} />}
        {after && <Icon as={after} width="small" height="small" fill={fill} ml={gap} />}
      </Box>
    </PressTarget>
  );
}

Chips.displayName = 'Chips';
