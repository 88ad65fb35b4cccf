import { KeyboardAvoidingView } from 'react-native';
import type { AboveKeyboardComponent } from './types';

export type * from './types';

/** A plain view in browsers, which scroll to a focused field by themselves. */
export const AboveKeyboard: AboveKeyboardComponent = (props) => (
  <KeyboardAvoidingView {...props} behavior="padding" />
);
