import type { ReactElement } from 'react';
import bareCreateElement from 'react-native-web/dist/exports/createElement';

/**
 * React Native Web passes the text direction of an element to its children by a context. All texts
 * have "auto", which changes nothing, so this omits the context and its two components.
 */
export default function createElement(
  component: string,
  props: { dir?: string },
  options?: object,
): ReactElement {
  const element = bareCreateElement(component, props, options);
  return props.dir === 'auto' ? element.props.children : element;
}
