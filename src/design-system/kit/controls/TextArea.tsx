/*
 * Renders the `Input` with `multiline` on, whatever the caller passes.
 */
import type { ReactElement } from 'react';
import { Input, type InputProps } from './Input';

export function TextArea(props: InputProps): ReactElement {
  return <Input {...props} multiline />;
}

TextArea.displayName = 'TextArea';
