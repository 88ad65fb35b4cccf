/*
 * Puts the older theme's look on the shared range control: coloured track, own thumbs, optional
 * step marks above and labels below. The values come from the caller and go both to the control
 * and to the marks. While the control draws a thumb, it passes the index and whether it is held,
 * and the tooltip is looked up from the value at that index.
 */
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { RangeControl, type RangeControlProps } from '../../range';
import { Text } from '../text';
import { useOlderTheme } from '../theme';
import { Marker } from './Marker';
import { marksOf, type TooltipEntry, tooltipFor } from './tooltips';

/**
 * Props that the slider sets itself or declares anew as optional, so they are taken out of the
 * control's own.
 */
type OwnLook =
  'length' | 'trackStyle' | 'activeTrackStyle' | 'renderHandle' | 'min' | 'max' | 'values';

type SliderProps = Omit<RangeControlProps, OwnLook> & {
  min?: number;
  max?: number;
  /** One value, or the two ends of a range. */
  values?: readonly number[];
  /**
   * Width of the whole column and length of the track, so that marks and labels span the same
   * stretch as the track.
   */
  sliderLength?: number;
  /** Draws a mark at every whole number. */
  snapped?: boolean;
  /**
   * The first match wins, so an entry without a `step` hides those after it. An entry whose
   * `visible` is left out is not shown.
   */
  tooltip?: readonly TooltipEntry[];
  minLabel?: string | number;
  maxLabel?: string | number;
};

/**
 * The test id differs by state, so a test can count the active marks.
 */
function StepMark({ active }: { active: boolean }) {
  const { backgroundColor, border } = useOlderTheme().components.slider.step;
  return (
    <View
      testID={active ? 'active-mark' : 'inactive-mark'}
      style={{
        width: 4,
        height: 8,
        borderRadius: border.radius,
        backgroundColor: backgroundColor[active ? 'active' : 'inactive'],
      }}
    />
  );
}

function LabelView({ children }: { children: ReactNode }) {
  return <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>{children}</View>;
}

/**
 * Each text takes half the row, so a maximum without a minimum still stands on the right.
 */
function LabelText({ placement, children }: { placement: 'left' | 'right'; children: ReactNode }) {
  return <Text.Small style={{ flex: 1, textAlign: placement }}>{children}</Text.Small>;
}

/**
 * `others` is spread before the slider's own props, which therefore win. With the default track,
 * `values` of [3] gives 11 marks with 0, 1 and 2 active; [2, 5] makes 3 and 4 active, as the ends
 * themselves do not count.
 */
export function Slider({
  min = 0,
  max = 10,
  values = [0],
  sliderLength = 280,
  snapped = false,
  tooltip = [],
  minLabel,
  maxLabel,
  ...others
}: SliderProps): ReactElement {
  const { track } = useOlderTheme().components.slider;
  // Compared with undefined, not tested for truth, so that a label of 0 is shown.
  const hasLabels = minLabel !== undefined || maxLabel !== undefined;

  return (
    <View style={{ width: sliderLength }}>
      {snapped && (
        <View style={{ flexDirection: 'row', justifyContent: 'space-between', height: 8, top: 30 }}>
          {marksOf(min, max, values).map(({ mark, active }) => (
            <StepMark key={mark} active={active} />
          ))}
        </View>
      )}
      <RangeControl
        {...others}
        min={min}
        max={max}
        values={values}
        length={sliderLength}
        trackStyle={{
          height: 4,
          borderRadius: track.border.radius,
          backgroundColor: track.backgroundColor.inactive,
        }}
        activeTrackStyle={{
          borderRadius: track.border.radius,
          backgroundColor: track.backgroundColor.active,
        }}
        renderHandle={(index, held) => (
          <Marker pressed={held} tooltip={tooltipFor(tooltip, values[index])} />
        )}
      />
      {hasLabels && (
        <LabelView>
          <LabelText placement="left">{minLabel}</LabelText>
          <LabelText placement="right">{maxLabel}</LabelText>
        </LabelView>
      )}
    </View>
  );
}
Slider.displayName = 'Slider';

export default Slider;
