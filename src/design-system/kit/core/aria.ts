import type { AccessibilityProps } from 'react-native';

type Props = AccessibilityProps & { [name: string]: unknown };

/**
 * States and values travel as `aria-*` properties, which phones and browsers both understand;
 * browsers never see the framework's older records.
 */
export function addAria(props: Props): void {
  const { accessibilityState: state, accessibilityValue: value } = props;
  if (state) {
    props['aria-busy'] ??= state.busy;
    props['aria-checked'] ??= state.checked;
    props['aria-disabled'] ??= state.disabled;
    props['aria-expanded'] ??= state.expanded;
    props['aria-selected'] ??= state.selected;
  }
  if (value) {
    props['aria-valuemax'] ??= value.max;
    props['aria-valuemin'] ??= value.min;
    props['aria-valuenow'] ??= value.now;
    props['aria-valuetext'] ??= value.text;
  }
  if (props.accessibilityRole === 'imagebutton') props.role ??= 'button';
  if (
    props.accessibilityElementsHidden ||
    props.importantForAccessibility === 'no-hide-descendants'
  ) {
    props['aria-hidden'] ??= true;
  }
}
