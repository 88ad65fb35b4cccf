import type { ReactElement } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { Box, type StyleProps, Text } from '../core';

export type InputProps = StyleProps &
  Omit<TextInputProps, keyof StyleProps | 'style' | 'readOnly'> & {
    label?: string;
    helper?: string;
    error?: string;
    hideMaxLength?: boolean;
    cleanable?: boolean;
    onClean?: () => void;
    readOnly?: boolean;
    full?: boolean;
  };

function Field({
  label,
  helper,
  error,
  hideMaxLength: _hide,
  cleanable: _cleanable,
  onClean: _onClean,
  full: _full,
  value,
  onChangeText,
  maxLength,
  placeholder,
  testID,
  ...props
}: InputProps): ReactElement {
  return (
    <Box>
      {label && <Text.Caption>{label}</Text.Caption>}
      <TextInput
        aria-label={label}
        value={value}
        onChangeText={onChangeText}
        maxLength={maxLength}
        placeholder={placeholder}
        testID={testID}
        multiline={props.multiline}
        keyboardType={props.keyboardType}
      />
      <Text.Caption>{error ?? helper}</Text.Caption>
    </Box>
  );
}

function NumberField(props: InputProps): ReactElement {
  return <Field keyboardType="number-pad" {...props} />;
}

export const Input = Object.assign(Field, { Number: NumberField });
