/*
 * Draws a row of numbered steps joined by lines, with the finished ones ticked and the current one
 * highlighted. `Steps` wraps each child in a context that tells it its index and the number of
 * steps, so callers write only labels. Each `Step` works out its own state from that and draws its
 * circle and the halves of the lines that touch it.
 */
import { Children, createContext, type ReactElement, type ReactNode, useContext } from 'react';
import { icons } from '../../assets';
import { useNivra } from '../../theme';
import { Box, type BoxProps, type Color, Icon, Text } from '../core';

type StepperProps = Omit<BoxProps, 'as' | 'children'> & {
  /** The position of the current step, from 0. */
  activeStep: number;
  secondary?: boolean;
  children?: ReactNode;
};

type Place = { index: number; count: number; activeStep: number; secondary: boolean };

/**
 * A step outside a stepper falls back to this and appears as the current step, "1/1".
 */
const PlaceContext = createContext<Place>({
  index: 0,
  count: 1,
  activeStep: 0,
  secondary: false,
});

function Steps({ activeStep, secondary = false, children, ...props }: StepperProps): ReactElement {
  // `toArray` drops null, undefined and booleans, so steps left out by a condition aren't counted:
  // of three children with one `false`, the others become 1/2 and 2/2.
  const steps = Children.toArray(children);
  return (
    <Box accessibilityRole="list" flexDirection="row" {...props}>
      {Children.map(steps, (step, index) => (
        <PlaceContext value={{ index, count: steps.length, activeStep, secondary }}>
          {step}
        </PlaceContext>
      ))}
    </Box>
  );
}

type LineProps = { side: 'left' | 'right'; size: number; color: Color };

/** The half of a connecting line that belongs to this step. */
function Line({ side, size, color }: LineProps): ReactElement {
  // The half runs from the step's edge to the circle's rim. For the left side and a size of 32,
  // that is left 0, right 50% and a right margin of 16. The top of 15 centres the line, 2 points
  // high, on the circle.
  const [far, margin] = side === 'left' ? ['right', 'mr'] : ['left', 'ml'];
  const place = { [side]: 0, [far]: '50%', [margin]: size / 2 };
  return <Box position="absolute" top={size / 2 - 1} height={2} bg={color} {...place} />;
}

type StepProps = { label: string };

function Step({ label }: StepProps): ReactElement {
  const { index, count, activeStep, secondary } = useContext(PlaceContext);
  const { active, content, inactive, size } = useNivra().components.stepper;
  const color = active[secondary ? 'secondary' : 'default'];
  // With `activeStep` 1 of three, step 0 is done, step 1 is current and step 2 is neither. An
  // `activeStep` equal to the count marks them all as done.
  const isDone = index < activeStep;
  const isCurrent = index === activeStep;
  // The left half follows `isReached` and the right half `isDone`. Both halves between two
  // neighbours therefore get the same colour: step 0 is done exactly when step 1 is reached.
  const isReached = isDone || isCurrent;

  return (
    <Box
      role="listitem"
      aria-current={isCurrent ? 'step' : undefined}
      accessible
      accessibilityLabel={`${index + 1}/${count}. ${label}`}
      accessibilityState={{ selected: isCurrent }}
      flex={1}
      alignItems="center"
      gap="xxsmall"
    >
      {index > 0 && <Line side="left" size={size} color={isReached ? color : inactive} />}
      {index < count - 1 && <Line side="right" size={size} color={isDone ? color : inactive} />}
      <Box
        width={size}
        height={size}
        alignItems="center"
        justifyContent="center"
        bRadius="circle"
        b={isReached ? 0 : 'medium'}
        bc={inactive}
        bg={isReached ? color : 'white'}
      >
        {isDone ? (
          <Icon as={icons.Check} size="medium" fill={content.active} />
        ) : (
          <Text.Body2 bold color={isCurrent ? content.active : content.inactive}>
            {index + 1}
          </Text.Body2>
        )}
      </Box>
      <Text.Caption
        textAlign="center"
        bold={isCurrent}
        color={isCurrent ? 'text.primary' : 'text.secondary'}
      >
        {label}
      </Text.Caption>
    </Box>
  );
}

Steps.displayName = 'Stepper';
Step.displayName = 'Stepper.Step';

export const Stepper = Object.assign(Steps, { Step });
