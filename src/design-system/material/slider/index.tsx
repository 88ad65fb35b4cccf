/*
 * Puts the slider family together under one name: the plain slider is itself a component and
 * carries the container, ranged and simple forms as properties.
 */
import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Control, type ControlProps } from './Control';
import { TRACK_RIGHT_PADDING } from './constants';
import { RangedSlider } from './RangedSlider';
import { SimpleSlider } from './SimpleSlider';
import { SliderContainer } from './SliderContainer';

/**
 * Callers give the usual `style`; the right padding is fixed here, though a `paddingRight` in
 * `style` still overrides it.
 */
type SliderProps = Omit<ControlProps, 'containerStyle' | 'trackRightPadding'> & {
  style?: StyleProp<ViewStyle>;
};

function PlainSlider({ style, testID = 'slider', ...others }: SliderProps): ReactElement {
  return (
    <Control
      {...others}
      testID={testID}
      containerStyle={style}
      trackRightPadding={TRACK_RIGHT_PADDING}
    />
  );
}

export const Slider = Object.assign(PlainSlider, {
  displayName: 'Slider',
  Container: SliderContainer,
  Ranged: RangedSlider,
  Simple: SimpleSlider,
});
