/*
 * Presets the plain field for numbers, telephone numbers and e-mail addresses. The preset props
 * come after the spread, so a caller cannot override them.
 */
import type { ReactElement } from 'react';
import { Input, type InputProps } from './Input';

/**
 * Only the keyboard is set; the text still reaches onChangeText as a string.
 */
export function InputNumber(props: InputProps): ReactElement {
  return <Input {...props} keyboardType="numeric" />;
}
InputNumber.displayName = 'Input.Number';

export function Tel(props: InputProps): ReactElement {
  return (
    <Input
      {...props}
      keyboardType="phone-pad"
      autoComplete="tel"
      textContentType="telephoneNumber"
    />
  );
}
Tel.displayName = 'Input.Tel';

export function Email(props: InputProps): ReactElement {
  return (
    <Input
      {...props}
      keyboardType="email-address"
      autoComplete="email"
      autoCapitalize="none"
      textContentType="emailAddress"
    />
  );
}
Email.displayName = 'Input.Email';
