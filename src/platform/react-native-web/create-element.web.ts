import type { ReactElement } from 'react';
import bareCreateElement from 'react-native-web/dist/exports/createElement';

/**
 * React Native Web tells what an element holds in which direction it is written. "auto", as every
 * text has it, tells nothing, and would cost each of them two components and a new context.
 */
export default function createElement(
  component: string,
  props: { dir?: string },
  options?: object,
): ReactElement {
  const element = bareCreateElement(component, props, options);
  return props.dir === 'auto' ? element.props.children : element;
}
