import type { ReactElement } from 'react';
import type { KeyboardAvoidingViewProps } from 'react-native';

/** Keeps its content above the keyboard. On iOS it must begin at the top of the window. */
export type AboveKeyboardComponent = (
  props: Omit<KeyboardAvoidingViewProps, 'behavior' | 'contentContainerStyle'>,
) => ReactElement;
