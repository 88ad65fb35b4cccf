import type { ReactElement } from 'react';
import type { KeyboardAvoidingViewProps } from 'react-native';

/** Keeps its content above the keyboard. It must reach down to the lower edge of the window. */
export type AboveKeyboardComponent = (
  props: Omit<KeyboardAvoidingViewProps, 'behavior' | 'contentContainerStyle'>,
) => ReactElement;
