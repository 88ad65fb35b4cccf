import type { ReactElement } from 'react';
import type { KeyboardAvoidingViewProps } from 'react-native';

/** Its content ends where the keyboard begins. It has to reach down to the foot of the window. */
export type AboveKeyboardComponent = (
  props: Omit<KeyboardAvoidingViewProps, 'behavior' | 'contentContainerStyle'>,
) => ReactElement;
