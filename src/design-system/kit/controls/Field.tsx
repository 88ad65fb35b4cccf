/*
 * Draws the shell around a form control: a label, a bordered row and a line of notes below. The
 * control itself comes from the caller's render function, which receives the id of the note so
 * that it can point assistive technology at it. Focus, error and read-only arrive as properties,
 * and no state is kept here.
 */
import { type ReactElement, type ReactNode, useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useNivra } from '../../theme';
import { Box, type BoxProps, Text } from '../core';

type FieldProps = Omit<BoxProps, 'as' | 'children' | 'style'> & {
  style?: StyleProp<ViewStyle>;
  label?: string;
  helper?: string;
  error?: string;
  /** Shown at the end of the line under the field. */
  counter?: string;
  focused?: boolean;
  readOnly?: boolean;
  full?: boolean;
  height?: number;
  /** Draws the part that is typed into; `noteId` is the id of the line that explains it. */
  children: (noteId: string | undefined) => ReactNode;
};

/** The frame of every form field: its label, its border and the line under it. */
export function Field({
  label,
  helper,
  error,
  counter,
  focused = false,
  readOnly = false,
  full = false,
  height,
  style,
  children,
  ...props
}: FieldProps): ReactElement {
  // Sizes and colours come from the single-line input's theme; a taller control passes its own
  // `height`.
  const look = useNivra().components.input;
  const id = useId();
  // An error takes the helper's place. `||` lets an empty error fall through to the helper, which
  // `??` would not do. With a counter but no note, the caption below is still drawn empty, so that
  // the counter stays at the end of its line.
  const note = error || helper;
  const { border } = look;
  // An error outranks focus, so a focused field with an error keeps the error colour.
  const borderColor = error ? border.error : focused ? border.focused : border.color;

  return (
    <Box alignSelf={full ? 'stretch' : undefined} gap="xxsmall" {...props}>
      {label && (
        <Text.Body2 aria-hidden fontWeight="medium" color={look.label.color}>
          {label}
        </Text.Body2>
      )}
      <Box
        flexDirection="row"
        alignItems="center"
        minHeight={height ?? look.height}
        bRadius={look.radius}
        b={border.width}
        bc={readOnly ? 'light' : borderColor}
        bg={readOnly ? look.readOnly.backgroundColor : look.backgroundColor}
        style={[
          { outlineWidth: focused ? 1 : 0, outlineStyle: 'solid', outlineColor: borderColor },
          style,
        ]}
      >
        {children(note ? id : undefined)}
      </Box>
      {(note || counter) && (
        <Box flexDirection="row" gap="xsmall">
          <Text.Caption
            id={id}
            flex={1}
            accessibilityLiveRegion={error ? 'polite' : 'none'}
            color={error ? look.helper.error : look.helper.color}
          >
            {note}
          </Text.Caption>
          {counter && <Text.Caption color={look.helper.color}>{counter}</Text.Caption>}
        </Box>
      )}
    </Box>
  );
}
