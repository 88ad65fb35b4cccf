import { cloneElement, type ReactElement } from 'react';
import bareCreateElement from 'react-native-web/dist/exports/createElement';

interface Props {
  dir?: string;
  'aria-busy'?: boolean;
}

/**
 * React Native Web passes the text direction of an element to its children by a context. All texts
 * have "auto", which changes nothing, so this omits the context and its two components.
 *
 * Browsers take the focus from a button that gets disabled. One that waits for an answer keeps it, so
 * that its member goes on from there; `aria-disabled` still says that it takes no press.
 */
export default function createElement(
  component: string,
  props: Props,
  options?: object,
): ReactElement {
  const element = bareCreateElement(component, props, options);
  if (props.dir === 'auto') return element.props.children;
  return props['aria-busy'] && element.props.disabled
    ? cloneElement(element, { disabled: undefined })
    : element;
}
