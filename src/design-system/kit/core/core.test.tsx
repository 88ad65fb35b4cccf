/*
 * Renders the kit's components without a provider and compares the result with the theme that
 * `getTheme()` returns. Styles are read back from the node whose test ID is "it", and icons are
 * checked by the arguments their drawing gets. Buttons are found by role and name, as a screen
 * reader would find them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { icons } from '../../assets';
import { getTheme } from '../../theme';
import { Box, Button, Icon, Skeleton, Text } from '.';

const { colors, components, radii, spacing } = getTheme();

const label = 'Book';

/**
 * The element has to carry the test ID "it" exactly once, since `getByTestId` throws otherwise.
 * Flattening merges nested style arrays with later entries winning, which is why `p="small"` with
 * a `style` padding of 3 ends as 3.
 */
function styleOf(element: ReactElement) {
  render(element);
  return StyleSheet.flatten(screen.getByTestId('it').props.style);
}

// Each row holds an element and the part of its style that matters. "208px" names no spacing step
// and becomes the number 208, while "100%" stays a string. "feedback[informative].light" is looked
// up as feedback, then informative, then light.
test.each([
  [
    <Box key="1" testID="it" ph="medium" mt={0} />,
    { paddingHorizontal: spacing.medium, marginTop: 0 },
  ],
  [
    <Box key="2" testID="it" mt="zero" w="100%" h="208px" />,
    { marginTop: 0, width: '100%', height: 208 },
  ],
  [<Box key="3" testID="it" bg="elements.lineAndBorders" />, { backgroundColor: colors.light }],
  [
    <Box key="4" testID="it" bg="feedback[informative].light" />,
    { backgroundColor: colors.neutral },
  ],
  [
    <Box key="5" testID="it" bg="#2E2E32" bc="medium" />,
    { backgroundColor: '#2E2E32', borderColor: colors.medium },
  ],
  [
    <Box key="6" testID="it" bRadius="circle" b="medium" />,
    { borderRadius: radii.circle, borderWidth: 2 },
  ],
  [<Box key="7" testID="it" p="small" style={{ padding: 3 }} />, { padding: 3 }],
  [<Text.Body2 key="8" testID="it" color="text.secondary" />, { color: colors.deep, fontSize: 14 }],
  [
    <Text.H5 key="9" testID="it" bold inverted lh="small" />,
    { color: colors.white, lineHeight: 20, fontWeight: 700 },
  ],
  [
    <Skeleton key="11" testID="it" type="text" variant="h4" />,
    { height: components.text.styles.h4.lineHeight },
  ],
  [<Skeleton key="12" testID="it" type="circular" width={48} />, { width: 48, aspectRatio: 1 }],
])('%#: names of tokens become the values of the theme', (element, style) => {
  expect(styleOf(element)).toMatchObject(style);
});

test('an icon is as large by its size as by its width and height', () => {
  const drawing = jest.fn(() => null);
  render(
    <>
      <Icon as={drawing} size="large" fill="feedback.attention.dark" />
      <Icon as={drawing} width="large" height="large" fill="verve" />
    </>,
  );
  // One call is expected for each icon, in the order of the tree. Comparing the whole argument
  // lists also requires both colour names to lead to the same value.
  const [first, second] = drawing.mock.calls;
  expect(first).toEqual(second);
  expect(first).toMatchObject([
    { width: spacing.large, height: spacing.large, fill: colors.verve },
  ]);
});

test('a box gives its margins to the component in `as`', () => {
  render(
    <Box as={Button.Text} mt="large" testID="it">
      {label}
    </Box>,
  );
  expect(screen.getByTestId('it')).toHaveStyle({ marginTop: spacing.large });
  expect(screen.getByRole('button', { name: label })).toBeVisible();
});

/**
 * The display name comes first because `%s` puts it in the title of the test. `Button.Icon` has a
 * test of its own, as its name comes from a label and not from its children.
 */
const kinds = [Button, Button.Link, Button.Text, Button.Outline].map(
  (Kind) => [Kind.displayName, Kind] as const,
);

test.each(kinds)('%s calls its handler unless it is disabled or busy', (_name, Kind) => {
  const onPress = jest.fn();
  const { rerender } = render(<Kind onPress={onPress}>{label}</Kind>);
  // Looks the button up again for each press, so that it acts on the tree as it is after a
  // rerender.
  const press = () => fireEvent.press(screen.getByRole('button', { name: label }));
  press();
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(
    <Kind disabled onPress={onPress}>
      {label}
    </Kind>,
  );
  press();
  rerender(
    <Kind loading onPress={onPress}>
      {label}
    </Kind>,
  );
  press();
  // The count covers the disabled and the loading press together: three presses, one call.
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: label })).toBeBusy();
});

test('an icon button has the name that it is given', () => {
  const onPress = jest.fn();
  render(<Button.Icon icon={icons.Close} accessibilityLabel="Close" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onPress).toHaveBeenCalled();
});
