/*
 * Shows the design system's basic pieces, each section being a component without props or state.
 * Texts, colours and icons are listed from the objects that the design system exports, so a new
 * entry there appears here without a change. The hand-written examples beside them cover
 * combinations that a plain listing leaves out.
 */
import {
  GalleryAnimation,
  icons,
  LineAnimation,
  LoadingAnimation,
  palette,
} from '@/design-system/assets';
import { Box, Icon, Skeleton, Text } from '@/design-system/kit';

/**
 * `Text` carries its variants as properties next to `displayName`. That one is a name and not a
 * component, so it must be taken out before the rest is rendered.
 */
const { displayName: _name, ...variants } = Text;

const LONG = 'A long secondary line that is cut at its end because it does not fit on the screen';

/**
 * `LONG` appears once without a limit and twice held to one line, so wrapping and cutting can be
 * compared.
 */
export function Texts() {
  return (
    <>
      {Object.entries(variants).map(([name, Variant]) => (
        <Variant key={name}>{name}</Variant>
      ))}
      <Text.Body2 bold>{LONG}</Text.Body2>
      <Text.Body2 color="text.secondary" numberOfLines={1}>
        {LONG}
      </Text.Body2>
      <Box bg="primary" p="small" bRadius="small">
        <Text.H5 inverted numberOfLines={1}>
          {LONG}
        </Text.H5>
      </Box>
    </>
  );
}

export function Colors() {
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="xxsmall">
      {Object.entries(palette).map(([name, color]) => (
        <Box key={name} width={80}>
          <Box height={44} bRadius="small" bg={color} b="small" bc="light" />
          <Text.SmallestException>{name}</Text.SmallestException>
        </Box>
      ))}
    </Box>
  );
}

/**
 * The last two icons set their size in different ways, by `size` and by `width` with `height`.
 */
export function Icons() {
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="small">
      {Object.entries(icons).map(([name, icon]) => (
        <Icon key={name} as={icon} title={name} />
      ))}
      <Icon as={icons.ShineFilled} fill="feedback.attention.dark" size="xlarge" />
      <Icon as={icons.Crown} fill="vibin" width="xlarge" height="xlarge" />
    </Box>
  );
}

export function Skeletons() {
  return (
    <Box gap="xsmall">
      <Skeleton height={140} />
      <Box flexDirection="row" gap="xsmall" alignItems="center">
        <Skeleton type="circular" width={48} />
        <Box flex={1} gap="xxsmall">
          <Skeleton type="text" variant="h4" width="70%" />
          <Skeleton type="text" variant="body2" width="40%" color="secondary" />
        </Box>
      </Box>
    </Box>
  );
}

export function Animations() {
  return (
    <Box gap="small" alignItems="center">
      <LoadingAnimation />
      <LineAnimation style={{ alignSelf: 'stretch' }} />
      <GalleryAnimation size={160} />
    </Box>
  );
}
