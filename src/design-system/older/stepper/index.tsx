/*
 * Shows progress through a row of labelled steps and, below it, the content of the active one. The
 * stepper reads the labels from its children's props, hands them to the dots, and gives the line
 * the number of gaps between the steps. The active step is a zero-based index held by the caller;
 * nothing here changes it.
 */
import {
  Children,
  type ComponentPropsWithRef,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react';
import { View } from 'react-native';
import { Text } from '../text';
import { useOlderTheme } from '../theme';

/**
 * `label` is read from the element by the stepper, not by the step itself. It is also the key of
 * the dot, so labels must differ within one stepper.
 */
type StepProps = { label: string; children?: ReactNode };

/** Holds what is shown while its step is the active one. */
export function Step({ children }: StepProps): ReactNode {
  return children;
}

/**
 * `totalSteps` counts the gaps between dots, not the dots.
 */
export function Line({ activeStep = 0, totalSteps = 0 }): ReactElement {
  const { backgroundColor } = useOlderTheme().components.stepper.line;
  // With three steps there are two gaps, so step 1 gives 1 / 2 * 100 = 50%. The test for 0 also
  // avoids 0 / 0 when there is a single step, and the cap holds the bar at 100% when the index is
  // too high.
  const width = activeStep > 0 ? Math.min((activeStep / totalSteps) * 100, 100) : 0;
  // Both bars are absolute and take no height, so the dots start at the same top edge; their
  // margin of -6 then lifts them over the 4 point line.
  const bar = { position: 'absolute', top: 0, left: 0, height: 4 } as const;
  return (
    <View>
      <View style={[bar, { width: '100%', backgroundColor: backgroundColor.inactive }]} />
      <View
        testID="stepper-progress"
        style={[bar, { width: `${width}%`, backgroundColor: backgroundColor.active }]}
      />
    </View>
  );
}

type DotsProps = { activeStep?: number; labels?: readonly string[] };

/**
 * A label is 95 wide and shifted by -40, which puts its middle at 47.5 - 40 = 7.5, the middle of
 * the 15 point dot.
 */
export function Dots({ activeStep = 0, labels = [] }: DotsProps): ReactElement {
  const { dot, label: look } = useOlderTheme().components.stepper;
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
      {labels.map((label, index) => {
        // Steps already passed stay active in colour, while `aria-current` marks the present one
        // alone.
        const state = index <= activeStep ? 'active' : 'inactive';
        return (
          <View key={label} style={{ width: 15 }}>
            <View
              style={{
                width: 15,
                height: 15,
                marginTop: -6,
                borderRadius: dot.radius,
                backgroundColor: dot.backgroundColor[state],
              }}
            />
            <Text.Tiny
              aria-current={index === activeStep ? 'step' : undefined}
              style={{
                width: 95,
                marginLeft: -40,
                marginTop: 10,
                textAlign: 'center',
                fontWeight: look.font.weight,
                color: look.color[state],
              }}
            >
              {label}
            </Text.Tiny>
          </View>
        );
      })}
    </View>
  );
}

type StepperProps = ComponentPropsWithRef<typeof View> & { activeStep?: number };

export function Stepper({
  children,
  activeStep = 0,
  style,
  ...others
}: StepperProps): ReactElement {
  const { padding } = useOlderTheme().components.stepper;
  // `toArray` drops null and booleans and the filter drops bare strings, so a step left out by a
  // condition is not counted: a step, false and a step give two steps and one gap. A fragment
  // counts as one child. An index beyond the end shows no content.
  const steps = Children.toArray(children).filter((child) => isValidElement<StepProps>(child));
  return (
    <View {...others} style={[{ width: '100%' }, style]}>
      <View style={{ width: '100%', paddingLeft: padding.left, paddingRight: padding.right }}>
        <Line activeStep={activeStep} totalSteps={steps.length - 1} />
        <Dots activeStep={activeStep} labels={steps.map((step) => step.props.label)} />
      </View>
      {steps[activeStep]}
    </View>
  );
}
Stepper.displayName = 'Stepper';
