/*
 * Puts a show and hide button over an input field and switches the field's masking with it.
 * Visibility starts off and stays local, so the caller neither sees nor sets it. Focus is tracked
 * here as well as in the inner field, because the button is that field's sibling and needs the
 * focus colour too.
 */
import { type ReactElement, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useTranslation } from '@/shell/i18n';
import { icons } from '../../assets';
import { useOlderTheme } from '../theme';
import { CornerButton } from './CornerButton';
import { Input, type InputProps } from './Input';

export function Password({
  disabled = false,
  full = false,
  style,
  onFocus,
  onBlur,
  ...others
}: InputProps): ReactElement {
  const { t } = useTranslation('code_cross');
  const { width } = useOlderTheme().components.input;
  const [visible, setVisible] = useState(false);
  const [focused, setFocused] = useState(false);

  // Props set after the spread win over the caller's: submitting closes the keyboard, and the
  // clear button, which would share the corner, stays off.
  return (
    <View style={[{ width: full ? '100%' : width }, style]}>
      <Input
        {...others}
        autoComplete="current-password"
        submitBehavior="submit"
        cleanable={false}
        clearTextOnFocus={false}
        disabled={disabled}
        full={full}
        secureTextEntry={!visible}
        textContentType="password"
        onSubmitEditing={Keyboard.dismiss}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
      />
      <CornerButton
        icon={visible ? icons.Visibility : icons.VisibilityOff}
        label={t(`accessibility.control.${visible ? 'hide' : 'show'}_password`)}
        disabled={disabled}
        focused={focused}
        onPress={() => setVisible(!visible)}
      />
    </View>
  );
}
Password.displayName = 'Input.Password';
