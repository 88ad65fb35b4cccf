/*
 * Lays out buttons in their states by crossing lists of props with lists of components. `narrow`
 * is rendered once for each entry of `kinds`, which makes 4 × 6 buttons, while `wide` and `round`
 * each serve one component. Handlers do nothing, as only the look matters here.
 */
import { icons } from '@/design-system/assets';
import { Box, Button } from '@/design-system/kit';

import { noop } from './shared';

/** A property of React Native that shows a control as pressed. */
const pressed = { testOnly_pressed: true };

/**
 * The text doubles as the React key, so it must differ within the list.
 */
const wide = [
  { children: 'Book this class' },
  { children: 'Check in now', secondary: true, icon: icons.MapPin },
  { children: 'Sold out', disabled: true },
  { children: 'Booking', loading: true },
];

/**
 * The inverted row picks the second entry by its index, so reordering this list changes what that
 * row shows.
 */
const narrow = [
  { children: 'Invite' },
  { children: 'Small', small: true },
  { children: 'Second', small: true, secondary: true },
  { children: 'Disabled', small: true, disabled: true },
  { children: 'Pressed', small: true, ...pressed },
  { children: 'Loading', small: true, secondary: true, loading: true },
];

/**
 * Keys come from `JSON.stringify`, which leaves out functions. The flags alone already differ
 * between entries, so keys stay unique even where an icon drops out.
 */
const round = [
  { icon: icons.Close },
  { icon: icons.Close, secondary: true },
  { icon: icons.Search, primary: true },
  { icon: icons.Close, secondary: true, small: true },
  { icon: icons.Close, disabled: true },
  { icon: icons.Close, secondary: true, ...pressed },
];

/**
 * `displayName` is the key of each row, so the components need different ones.
 */
const kinds = [Button, Button.Outline, Button.Text, Button.Link];

export function Buttons() {
  return (
    <Box gap="small">
      {wide.map((props) => (
        <Button key={props.children} full onPress={noop} {...props} />
      ))}
      {kinds.map((Kind) => (
        <Box
          key={Kind.displayName}
          flexDirection="row"
          flexWrap="wrap"
          alignItems="center"
          gap="xxsmall"
        >
          {narrow.map((props) => (
            <Kind key={props.children} onPress={noop} {...props} />
          ))}
        </Box>
      ))}
      <Box flexDirection="row" gap="xsmall">
        {round.map((props) => (
          <Button.Icon
            key={JSON.stringify(props)}
            accessibilityLabel="Close"
            onPress={noop}
            {...props}
          />
        ))}
      </Box>
      <Box
        bg="staminaNew"
        p="medium"
        bRadius="regular"
        flexDirection="row"
        flexWrap="wrap"
        gap="xsmall"
      >
        {kinds.map((Kind) => (
          <Kind key={Kind.displayName} {...narrow[1]} inverted onPress={noop} />
        ))}
        <Button.Icon small inverted icon={icons.Close} accessibilityLabel="Close" onPress={noop} />
      </Box>
    </Box>
  );
}
