import { KeyboardAvoidingView } from 'react-native';
import type { AboveKeyboardComponent } from './types';

export type * from './types';

/** Browsers bring a focused field into view by themselves, and there this is a plain view. */
export const AboveKeyboard: AboveKeyboardComponent = (props) => (
  <KeyboardAvoidingView {...props} behavior="padding" />
);
