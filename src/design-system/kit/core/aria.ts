import type { AccessibilityProps } from 'react-native';

type Props = AccessibilityProps & { [name: string]: unknown };

type KeyPress = {
  key: string;
  preventDefault: () => void;
  currentTarget: { click: () => void };
};

/** In a browser the space bar presses buttons only; it must work whatever can be chosen as well. */
function pressOnSpace(event: KeyPress): void {
  if (event.key !== ' ') return;
  event.preventDefault();
  event.currentTarget.click();
}

/** Which attribute tells that an element of a role is the chosen one. */
const CHOSEN: Readonly<Record<string, string>> = {
  button: 'aria-pressed',
  checkbox: 'aria-checked',
  menuitem: 'aria-current',
  option: 'aria-selected',
  radio: 'aria-checked',
  switch: 'aria-checked',
  tab: 'aria-selected',
};

/**
 * States and values travel as `aria-*` properties, which browsers need; phones read the records
 * themselves. What a role cannot say in a browser is left out there.
 */
export function addAria(props: Props): void {
  const { accessibilityState: state, accessibilityValue: value } = props;
  const role = String(props.role ?? props.accessibilityRole ?? '');
  const chosen = CHOSEN[role];
  if (state) {
    props['aria-busy'] ??= state.busy;
    props['aria-expanded'] ??= state.expanded;
    if (chosen) props[chosen] ??= state.checked ?? state.selected;
    // A press target says itself whether it takes presses, and overrules the newer name.
    if (state.disabled) props.accessibilityDisabled = true;
  }
  if (value) {
    props['aria-valuemax'] ??= value.max;
    props['aria-valuemin'] ??= value.min;
    props['aria-valuenow'] ??= value.now;
    props['aria-valuetext'] ??= value.text;
  }
  if ((chosen && role !== 'button') || role === 'combobox') props.onKeyDown ??= pressOnSpace;
  if (role === 'imagebutton') props.role ??= 'button';
  if (
    props.accessibilityElementsHidden ||
    props.importantForAccessibility === 'no-hide-descendants'
  ) {
    props['aria-hidden'] ??= true;
  }
}

/** How a browser ties a field to the line that explains it. */
export function describedBy(noteId: string | undefined, invalid: boolean): Props {
  return { 'aria-describedby': noteId, 'aria-invalid': invalid || undefined };
}
