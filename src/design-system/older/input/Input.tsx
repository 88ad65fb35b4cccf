/*
 * Wraps the platform's text input with a floating label, a clear button, and a line for an error
 * or helper text and a character count. The shown text is local state, fed by typing and replaced
 * when the caller passes a different value. Text, focus, error and disabled are folded into one
 * field state, from which the shared look derives the colours of border, label and note.
 */
import { type ComponentPropsWithRef, type ReactElement, useId, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/shell/i18n';
import { icons } from '../../assets';
import { describedBy } from '../../kit/core';
import { Text } from '../text';
import { useOlderTheme } from '../theme';
import { CornerButton } from './CornerButton';
import { FloatingLabel } from './FloatingLabel';
import { fieldStyle, noteStyle } from './look';

export type InputProps = Omit<ComponentPropsWithRef<typeof TextInput>, 'style' | 'value'> & {
  value?: string | number;
  label?: string;
  helper?: string;
  error?: string;
  cleanable?: boolean;
  disabled?: boolean;
  full?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Gets an empty string when the clear button is pressed; the field does not empty itself but
   * waits for the caller to pass a new value.
   */
  onClean?: (text: string) => void;
};

/**
 * Extra right padding that keeps typed text from running under the corner button.
 */
const ICON_ROOM = 24;

export function Input({
  value = '',
  label = '',
  helper,
  error,
  maxLength,
  cleanable = true,
  disabled = false,
  readOnly = false,
  full = false,
  textContentType,
  style,
  onChangeText,
  onFocus,
  onBlur,
  onClean,
  ...others
}: InputProps): ReactElement {
  const { t } = useTranslation('code_cross');
  const theme = useOlderTheme();
  const look = theme.components.input;
  const [focused, setFocused] = useState(false);
  // The second entry remembers the value the text was last matched with. Typing abc over Marta
  // stores abc with Marta; once the caller passes abc the two differ and are matched again, while
  // a caller that keeps Marta leaves abc in the field.
  const [{ text, given }, setShown] = useState({ text: String(value), given: value });
  const noteId = useId();

  // A new value replaces what was typed; the same one leaves it alone.
  if (given !== value) setShown({ text: String(value), given: value });

  const typed = text !== '';
  const state = { focused, typed, disabled, hasError: Boolean(error) };
  // A height in the caller's style goes to the input itself, the rest to the view around it, which
  // also holds the note below.
  const { height: givenHeight, ...wrapper } = StyleSheet.flatten(style) ?? {};
  const height = givenHeight ?? look.height;
  const counter = `${text.length}/${maxLength}`;
  const hasNote = Boolean(error || helper);
  // The password field turns the clear button off and lays its own button over this corner, so it
  // needs the room as well.
  const hasIcon = cleanable || textContentType === 'password';

  return (
    <View style={[{ width: full ? '100%' : look.width }, wrapper]}>
      <TextInput
        {...others}
        {...describedBy(hasNote ? noteId : undefined, Boolean(error))}
        accessibilityLabel={others.accessibilityLabel ?? (label || undefined)}
        textContentType={textContentType}
        value={text}
        maxLength={maxLength}
        editable={!readOnly && !disabled}
        aria-disabled={disabled || undefined}
        onChangeText={(next) => {
          // Keeping the current value here stops the check in the next render from undoing what
          // was typed.
          setShown({ text: next, given: value });
          onChangeText?.(next);
        }}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[
          fieldStyle(theme, state),
          { height, paddingRight: look.padding.right + (hasIcon ? ICON_ROOM : 0) },
        ]}
      />
      {label !== '' && <FloatingLabel text={label} state={state} />}
      {cleanable && typed && (
        <CornerButton
          icon={icons.Close}
          label={t('accessibility.control.clear')}
          disabled={disabled}
          focused={focused}
          onPress={() => onClean?.('')}
        />
      )}
      {(hasNote || maxLength !== undefined) && (
        <View
          style={{
            flexDirection: 'row',
            justifyContent: 'space-between',
            maxWidth: look.width,
            marginTop: look.helper.margin.top,
          }}
        >
          <Text.Tiny
            id={noteId}
            accessibilityLiveRegion={error ? 'polite' : 'none'}
            style={[noteStyle(theme, state), { flexShrink: 1 }]}
          >
            {error || helper}
          </Text.Tiny>
          {maxLength !== undefined && (
            <Text.Tiny style={[noteStyle(theme, state), { marginLeft: 'auto', flexShrink: 0 }]}>
              {counter}
            </Text.Tiny>
          )}
        </View>
      )}
    </View>
  );
}

Input.displayName = 'Input';
