import type { AccessibilityProps } from 'react-native';
import barePick from 'react-native-web/dist/modules/pick';

type KeyPress = { key: string; preventDefault: () => void; currentTarget: HTMLElement };

type Props = AccessibilityProps & { onKeyDown?: (event: KeyPress) => void };

/** Which attribute tells that an element of a role is the chosen one. */
const CHOSEN: Readonly<Record<string, string>> = {
  button: 'aria-pressed',
  checkbox: 'aria-checked',
  imagebutton: 'aria-pressed',
  menuitem: 'aria-current',
  option: 'aria-selected',
  radio: 'aria-checked',
  switch: 'aria-checked',
  tab: 'aria-selected',
};

/** In a browser the space bar presses buttons only; it must work whatever can be chosen as well. */
const pressOnSpace = (props: Props) => (event: KeyPress) => {
  props.onKeyDown?.(event);
  if (event.key !== ' ' || event.currentTarget instanceof HTMLInputElement) return;
  event.preventDefault();
  event.currentTarget.click();
};

/** For a link inside a text, which has no address for the browser to follow. */
function pressOnEnter(event: KeyPress) {
  if (event.key === 'Enter') event.currentTarget.click();
}

/**
 * Stands in where React Native Web picks the properties that reach the page, which drops the records
 * that phones read. They travel as `aria-*`; what a role cannot say in a browser is left out.
 */
export default function pick(props: Props, names: object) {
  const picked = barePick(props, names);
  const { accessibilityState: state, accessibilityValue: value } = props;
  const role = props.role ?? props.accessibilityRole ?? '';
  const chosen = CHOSEN[role];
  if (props.accessibilityHint) picked['aria-description'] ??= props.accessibilityHint;
  if (state) {
    picked['aria-busy'] ??= state.busy;
    picked['aria-expanded'] ??= state.expanded;
    if (chosen) picked[chosen] ??= state.checked ?? state.selected;
    if (state.disabled) picked.accessibilityDisabled = true;
  }
  if (value && role !== 'button') {
    picked['aria-valuemax'] ??= value.max;
    picked['aria-valuemin'] ??= value.min;
    picked['aria-valuenow'] ??= value.now;
    picked['aria-valuetext'] ??= value.text;
  }
  if ((chosen && role !== 'button' && role !== 'imagebutton') || role === 'combobox')
    picked.onKeyDown = pressOnSpace(props);
  if (role === 'link' && !picked.href) picked.onKeyDown ??= pressOnEnter;
  // A browser's menu bar may hold menu items only; a row of buttons is a toolbar there.
  if (role === 'menubar') picked.role = 'toolbar';
  if (role === 'imagebutton') picked.role = 'button';
  // On phones a kind of text field, in a browser a region of the page.
  if (role === 'search') picked.accessibilityRole = undefined;
  // A browser drops the name of what has no role, and knows none for plain text.
  if (role === 'text' && (props.accessibilityLabel || props['aria-label'])) picked.role = 'group';
  return picked;
}
