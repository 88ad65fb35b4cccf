/*
 * Joins a text input to the frame that `Field` draws: `Line` hands `Field` the label, notes and
 * counter, and draws the input inside its render function. The caller owns the text; the only
 * state here is focus, which `Field` needs for its border. Other properties are split in two, so
 * that a margin moves the whole field and not just the text inside it. The number variant is the
 * same field with other keyboard defaults.
 */
import { type ComponentPropsWithRef, type ReactElement, useState } from 'react';
import { type StyleProp, TextInput, type ViewStyle } from 'react-native';
import { useNivra } from '../../theme';
import { describedBy, type StyleProps, styleTable, typography } from '../core';
import { CrossButton } from './CrossButton';
import { Field } from './Field';

/**
 * Where a name exists in both sets, the style property's type wins over the text input's. `style`
 * is a view style because it ends up on the bordered row, not on the text.
 */
export type InputProps = StyleProps &
  Omit<ComponentPropsWithRef<typeof TextInput>, keyof StyleProps | 'style' | 'readOnly'> & {
    style?: StyleProp<ViewStyle>;
    label?: string;
    /** The line under the field; a single space keeps its room. */
    helper?: string;
    error?: string;
    /**
     * Hides only the counter; the limit still holds. With a `maxLength` of 5, "abcdef" reaches the
     * caller as "abcde".
     */
    hideMaxLength?: boolean;
    /** Adds a button that empties the field. */
    cleanable?: boolean;
    onClean?: () => void;
    readOnly?: boolean;
    full?: boolean;
  };

type Bag = { [name: string]: unknown };

/**
 * Splits the properties: margins and sizes belong to the whole field, the others to the text input.
 */
function partLayout(props: Bag): { layout: Bag; others: Bag } {
  // Membership in `styleTable` alone decides the side, so a property missing from that table goes
  // to the text input.
  const isLayout = ([name]: [string, unknown]) => styleTable.has(name);
  const entries = Object.entries(props);
  return {
    layout: Object.fromEntries(entries.filter(isLayout)),
    others: Object.fromEntries(entries.filter((entry) => !isLayout(entry))),
  };
}

function Line({
  accessibilityHint,
  accessibilityLabel,
  cleanable = false,
  error,
  full,
  helper,
  hideMaxLength = false,
  label,
  maxLength,
  multiline = false,
  onBlur,
  onChangeText,
  onClean,
  onFocus,
  placeholder,
  placeholderTextColor,
  readOnly = false,
  ref,
  style,
  testID,
  value,
  ...props
}: InputProps): ReactElement {
  const theme = useNivra();
  // A multiline input takes the textarea's look as a whole, including the height that is passed on
  // to `Field`.
  const look = multiline ? theme.components.textarea : theme.components.input;
  const [focused, setFocused] = useState(false);
  const { layout, others } = partLayout(props);

  // Emptying goes through the same callback as typing, and `onClean` follows once the empty text
  // has been reported. Nothing is cleared locally, so the caller has to store the new value for
  // the field to become empty.
  const clean = () => {
    onChangeText?.('');
    onClean?.();
  };

  return (
    <Field
      {...layout}
      label={label}
      helper={helper}
      error={error}
      counter={maxLength && !hideMaxLength ? `${(value ?? '').length}/${maxLength}` : undefined}
      focused={focused}
      readOnly={readOnly}
      full={full}
      height={look.height}
      style={style}
    >
      {(noteId) => (
        <>
          <TextInput
            {...others}
            ref={ref}
            testID={testID}
            value={value}
            multiline={multiline}
            maxLength={maxLength}
            placeholder={placeholder}
            placeholderTextColor={placeholderTextColor ?? look.placeholder}
            selectionColor={look.border.focused}
            readOnly={readOnly}
            accessibilityLabel={accessibilityLabel ?? label ?? placeholder}
            accessibilityHint={error ?? accessibilityHint}
            {...describedBy(noteId, Boolean(error))}
            onChangeText={(text) => onChangeText?.(maxLength ? text.slice(0, maxLength) : text)}
            onFocus={(event) => {
              // The caller's focus and blur handlers were taken out of the other properties, so
              // they must be called here, or they would be lost.
              setFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              onBlur?.(event);
            }}
            style={[
              typography(theme, 'body1', {}),
              {
                flex: 1,
                alignSelf: 'stretch',
                minWidth: 0,
                color: look.color,
                paddingHorizontal: look.padding,
                paddingVertical: multiline ? look.padding : 0,
                textAlignVertical: multiline ? 'top' : 'center',
                outlineWidth: 0,
                outlineStyle: 'solid',
              },
            ]}
          />
          {cleanable && !readOnly && Boolean(value) && (
            <CrossButton does="clear" color="text.secondary" onPress={clean} />
          )}
        </>
      )}
    </Field>
  );
}

/**
 * The keyboard settings come before the caller's properties and can be replaced by them. The value
 * stays a string.
 */
function NumberLine(props: InputProps): ReactElement {
  return <Line keyboardType="number-pad" inputMode="numeric" {...props} />;
}

Line.displayName = 'Input';
NumberLine.displayName = 'Input.Number';

export const Input = Object.assign(Line, { Number: NumberLine });
