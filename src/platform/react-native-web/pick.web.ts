import type { AccessibilityProps } from 'react-native';
import barePick from 'react-native-web/dist/modules/pick';

type KeyPress = { key: string; preventDefault: () => void; currentTarget: HTMLElement };

type Props = AccessibilityProps & {
  focusable?: boolean;
  tabIndex?: number;
  onClick?: unknown;
  onKeyDown?: (event: KeyPress) => void;
};

/** The `aria` attribute that marks the chosen element of a role. */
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

/**
 * Browsers let the space bar press buttons only, but it must also work on tabs, options and the
 * like.
 */
const pressOnSpace = (props: Props) => (event: KeyPress) => {
  props.onKeyDown?.(event);
  if (event.key !== ' ' || event.currentTarget instanceof HTMLInputElement) return;
  event.preventDefault();
  event.currentTarget.click();
};

/** Lets Enter press a link inside a text: without an address the browser doesn't do so. */
function pressOnEnter(event: KeyPress) {
  if (event.key === 'Enter') event.currentTarget.click();
}

/**
 * React Native Web puts every `Pressable` in the tab order. This leaves out cards that contain
 * their own button, and elements that screen readers skip.
 */
const isPassedOver = (role: string, props: Props) =>
  role === 'group' || props.focusable === false || props['aria-hidden'] === true;

/**
 * Replaces the function by which React Native Web chooses the properties that reach the page. The
 * original drops `accessibilityState` and similar records; here they become `aria-*` attributes, as
 * far as the role allows them.
 */
export default function pick(props: Props, names: object) {
  const picked = barePick(props, names);
  const { accessibilityState: state, accessibilityValue: value } = props;
  const isStop = picked.tabIndex === 0 && props.onClick !== undefined;
  const role = props.role ?? props.accessibilityRole ?? (isStop ? 'button' : '');
  const chosen = CHOSEN[role];
  if (isStop && isPassedOver(role, props)) picked.tabIndex = -1;
  else if (isStop && role === 'button') picked.role = role;
  if (props.accessibilityHint) picked['aria-description'] ??= props.accessibilityHint;
  if (state) {
    picked['aria-busy'] ??= state.busy;
    picked['aria-expanded'] ??= state.expanded;
    if (chosen) picked[chosen] ??= state.checked ?? state.selected;
    if (state.disabled) picked.accessibilityDisabled = true;
  }
  if (value && role !== 'button' && role !== 'combobox') {
    picked['aria-valuemax'] ??= value.max;
    picked['aria-valuemin'] ??= value.min;
    picked['aria-valuenow'] ??= value.now;
    picked['aria-valuetext'] ??= value.text;
  }
  if ((chosen && role !== 'button' && role !== 'imagebutton') || role === 'combobox')
    picked.onKeyDown = pressOnSpace(props);
  if (role === 'link' && !picked.href) picked.onKeyDown ??= pressOnEnter;
  // In a browser a menu bar may contain only menu items, and in a toolbar screen readers leave the
  // arrow keys to the page. A row of buttons is neither.
  if (role === 'menubar') picked.role = 'group';
  if (role === 'imagebutton') picked.role = 'button';
  // On phones this role is a kind of text field, in a browser it is a part of the page.
  if (role === 'search') picked.accessibilityRole = undefined;
  // Browsers ignore the name of an element without a role, and have no role for plain text.
  if (role === 'text' && (props.accessibilityLabel || props['aria-label'])) picked.role = 'group';
  return picked;
}
