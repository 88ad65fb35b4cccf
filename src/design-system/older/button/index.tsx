/*
 * Builds four buttons that differ in their look and share one rendering path. A look is a function
 * from theme and state to the styles of frame and label. `useStyledButton` works out the state,
 * asks the look for its styles and draws a press target with the text inside. The contained form
 * is the main component, and the others hang on it as properties.
 */
import type { ComponentPropsWithRef, ReactElement } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import type { Pressable } from '@/platform/press-guard';
import { PressTarget } from '../../kit/core';
import { Text } from '../text';
import { type OlderTheme, useOlderTheme } from '../theme';

type ButtonProps = Omit<
  ComponentPropsWithRef<typeof Pressable>,
  'children' | 'disabled' | 'style'
> & {
  children?: string;
  disabled?: boolean;
  small?: boolean;
  style?: ViewStyle;
};

type State = 'default' | 'disabled' | 'pressed';

/**
 * Looks are plain functions without hooks, so they can run inside the press callbacks.
 */
type Look = (theme: OlderTheme, state: State) => { frame: ViewStyle; label: TextStyle };

/**
 * The frame shared by all looks but `link`, which sets margins in place of padding and a radius.
 */
function frameOf({ components }: OlderTheme): ViewStyle {
  const { border, padding } = components.button;
  return {
    borderRadius: border.radius,
    paddingRight: padding.right,
    paddingLeft: padding.left,
    alignItems: 'center',
    justifyContent: 'center',
  };
}

const looks: Record<'contained' | 'outline' | 'text' | 'link', Look> = {
  contained: (theme, state) => {
    const { backgroundColor, font } = theme.components.button.types.contained;
    return {
      frame: { ...frameOf(theme), backgroundColor: backgroundColor[state] },
      label: font[state],
    };
  },
  // Border and label share the font colour of the state, so they change together.
  outline: (theme, state) => {
    const { border, types } = theme.components.button;
    const { color } = types.outline.font[state];
    return {
      frame: { ...frameOf(theme), borderWidth: border.default.width, borderColor: color },
      label: { color },
    };
  },
  text: (theme, state) => ({
    frame: frameOf(theme),
    label: theme.components.button.types.text.font[state],
  }),
  link: (theme, state) => {
    const { font, margin } = theme.components.button.types.link;
    // The link's colour does not react to a press; it differs just when disabled.
    const color = state === 'disabled' ? font.disabled.color : theme.colors.primary[3];
    return {
      frame: { marginTop: margin.top, marginBottom: margin.bottom, justifyContent: 'center' },
      label: { color, textDecorationLine: 'underline' },
    };
  },
};

interface ButtonComponent {
  (props: ButtonProps): ReactElement;
  displayName?: string;
}

/**
 * Calls a theme hook, so it has to run during the render of a component, as the wrappers below do.
 */
function useStyledButton(
  look: Look,
  { children, disabled = false, small, style, ...others }: ButtonProps,
): ReactElement {
  const theme = useOlderTheme();
  const { font, height } = theme.components.button;
  // Disabled takes precedence over pressed. Frame and label each call this with the press state
  // they receive, so both follow the same rule.
  const lookOf = (pressed: boolean) =>
    look(theme, disabled ? 'disabled' : pressed ? 'pressed' : 'default');
  // A small button gets a `reach` of 8, others 0. The caller's style comes last and can override
  // height and frame, while a look's label style can override the common font size and weight.
  return (
    <PressTarget
      reach={small ? 8 : 0}
      {...others}
      disabled={disabled}
      style={({ pressed }) => [
        { height: height[small ? 'small' : 'default'] },
        lookOf(pressed).frame,
        style,
      ]}
    >
      {({ pressed }) => (
        <Text style={[{ fontSize: font.size, fontWeight: font.weight }, lookOf(pressed).label]}>
          {children}
        </Text>
      )}
    </PressTarget>
  );
}

/**
 * Sets the name on the function itself and returns that same function, not a wrapper.
 */
function named(displayName: string, component: ButtonComponent): ButtonComponent {
  return Object.assign(component, { displayName });
}

export const Button = Object.assign(
  named('Button', (props) => useStyledButton(looks.contained, props)),
  {
    Text: named('Button.Text', (props) => useStyledButton(looks.text, props)),
    Outline: named('Button.Outline', (props) => useStyledButton(looks.outline, props)),
    Link: named('Button.Link', (props) => useStyledButton(looks.link, props)),
  },
);

export default Button;
