/**
 * Gives TypeScript the shapes of inner React Native Web modules, which are imported by their path
 * in `dist`. Nothing compares them with the library, so a wrong shape compiles and shows only at
 * run time. Imports stand inside the declarations, because one at the top level would make this a
 * module and its declarations mere additions to existing ones.
 */
declare module 'react-native-web/dist/exports/ScrollView' {
  const ScrollView: (props: import('./scrolling/types').ListProps) => import('react').ReactNode;
  export default ScrollView;
}

declare module 'react-native-web/dist/exports/Modal/ModalContent' {
  import type { ReactNode, Ref } from 'react';

  const ModalContent: (props: { ref: Ref<HTMLElement>; tabIndex?: number }) => ReactNode;
  export default ModalContent;
}

declare module 'react-native-web/dist/exports/createElement' {
  import type { ReactElement } from 'react';
  // `children` is a single element, since `create-element.web.ts` returns it in place of its
  // wrapper for texts with the direction "auto".
  export default function createElement(
    component: string,
    props: object,
    options?: object,
  ): ReactElement<{ children: ReactElement; disabled?: boolean }>;
}

declare module 'react-native-web/dist/exports/UIManager' {
  type OnMeasured = (x: number, y: number, width: number, height: number) => void;
  const UIManager: { measure(node: HTMLElement, onMeasured: OnMeasured): void };
  export default UIManager;
}

declare module 'react-native-web/dist/modules/pick' {
  export default function pick(props: object, names: object): Record<string, unknown>;
}

declare module 'react-native-web/dist/exports/StyleSheet/preprocess' {
  export function preprocess(style: object): object;
}

declare module 'react-native-web/dist/exports/StyleSheet/compiler' {
  export function inline(style: object): object;
}

declare module 'react-native-web/dist/modules/setValueForStyles' {
  export default function setValueForStyles(node: HTMLElement, css: object): void;
}
