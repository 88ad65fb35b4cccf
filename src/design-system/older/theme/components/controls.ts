/*
 * Derives the theme records of the controls one presses, switches or drags, and of the stepper.
 * Each function takes the base theme and returns plain data, without state or side effects, so the
 * brand's palettes decide the colours and the order of calls does not matter. The components read
 * these records by key, so renaming a key here changes what they find.
 */
import { sides } from '../../../theme/components/sides';
import type { OlderBase } from '../base';
import { hexToRgb } from '../tokens';

/**
 * The types differ in shape: `link` has no background and a font colour for the disabled state
 * alone, so code that handles all of them cannot count on the same keys.
 */
export function button({ borders, colors, fontSizes, fontWeights, radii, spacing }: OlderBase) {
  const { gray, primary, white } = colors;
  // One object serves both `outline` and `text`, so a change here reaches both. The background
  // stays transparent except on hover, where it is the brand's colour at 0.3 opacity.
  const plain = {
    backgroundColor: {
      disabled: 'transparent',
      default: 'transparent',
      pressed: 'transparent',
      hover: hexToRgb(primary[3], 0.3),
    },
    font: {
      default: { color: primary[3] },
      disabled: { color: gray[7] },
      pressed: { color: primary[2] },
    },
  };
  return {
    padding: { right: spacing.xlarge, left: spacing.xlarge },
    height: { default: 48, small: 32 },
    font: { size: fontSizes.small, weight: fontWeights.bold },
    border: {
      small: { width: borders.small },
      default: { width: borders.medium },
      radius: radii.circle,
    },
    types: {
      contained: {
        backgroundColor: { disabled: gray[3], default: primary[3], pressed: primary[2] },
        font: {
          default: { color: white },
          disabled: { color: gray[7] },
          pressed: { color: white },
        },
      },
      outline: plain,
      text: plain,
      link: {
        font: { disabled: { color: gray[7] } },
        margin: { top: spacing.medium, bottom: spacing.xsmall },
      },
    },
  };
}

/**
 * The state records at the end hold just what differs from the resting look; size, margins and
 * label are taken from the keys above them.
 */
export function checkbox({ borders, colors, fontSizes, radii, spacing }: OlderBase) {
  const { dark, gray, white } = colors;
  return {
    size: 24,
    margin: { right: spacing.xsmall },
    border: { width: borders.medium, radius: radii.semiRounded },
    label: { padding: { left: spacing.xsmall }, font: { size: fontSizes.small, color: dark } },
    helper: { margin: { top: spacing.xxsmall }, font: { size: fontSizes.small, color: gray[7] } },
    hover: { border: { radius: radii.circle } },
    checked: { icon: { color: white } },
    disabled: { backgroundColor: gray[7], border: { color: gray[7] } },
  };
}

/**
 * The thumb's side is `spacing.medium`, 16 points, in a track 24 high, which leaves 4 points above
 * and below when it is centred.
 */
export function checkboxSwitch({ colors, elevations, radii, spacing, transition }: OlderBase) {
  const { gray, primary, white } = colors;
  // Shared by track and thumb, so that the colour change and the movement can end together.
  const duration = transition.duration[1];
  return {
    track: {
      width: 48,
      height: 24,
      backgroundColor: gray[3],
      radii: radii.circle,
      transition: { duration },
      checked: { backgroundColor: primary[3] },
      disabled: { backgroundColor: gray[1] },
    },
    thumb: {
      width: spacing.medium,
      height: spacing.medium,
      left: spacing.xxsmall,
      radii: radii.circle,
      backgroundColor: white,
      shadow: elevations.small,
      transition: { duration },
      checked: { backgroundColor: primary[3] },
      disabled: { backgroundColor: gray[3] },
    },
    focus: {
      checked: { backgroundColor: hexToRgb(primary[3], 0.2) },
      disabled: { backgroundColor: hexToRgb(gray[7], 0.2) },
    },
  };
}

/**
 * The usual height is called `normal` here, while the button record calls it `default`. `button`
 * describes the boxed form and `radio` the round one; `checked` has its own hover colour because
 * the general one is a gray.
 */
export function radioGroup({ borders, colors, fontSizes, fontWeights, radii, spacing }: OlderBase) {
  const { gray, primary, white } = colors;
  return {
    button: {
      border: { radius: radii.circle, width: borders.small, color: gray[3] },
      backgroundColor: 'transparent',
      padding: { right: spacing.xlarge, left: spacing.xlarge },
      height: { normal: 40, small: 32 },
    },
    radio: { size: 20, backgroundColor: gray[6], border: { radius: radii.circle } },
    font: { size: fontSizes.small },
    hover: { backgroundColor: gray[2] },
    disabled: { backgroundColor: gray[5] },
    checked: {
      backgroundColor: primary[3],
      font: { color: white, weight: fontWeights.bold },
      hover: { backgroundColor: primary[0] },
    },
  };
}

/**
 * Read by the slider, its thumb and its tooltip.
 */
export function slider({ colors, elevations, fontWeights, radii, spacing }: OlderBase) {
  const { gray, primary, secondary, white } = colors;
  // Also used as the `step` record, so a mark has the colour of the part of the track it belongs
  // to: `primary[3]` when active and `gray[3]` otherwise.
  const track = {
    backgroundColor: { active: primary[3], inactive: gray[3] },
    border: { radius: radii.circle },
  };
  // Shared by the tooltip's body and its ribbon, so that their texts have the same inset.
  const padding = sides(spacing.xxsmall, spacing.xsmall);
  return {
    track,
    step: track,
    marker: {
      backgroundColor: primary[3],
      border: { color: white, radius: radii.circle },
      shadow: elevations.small,
    },
    tooltip: {
      shadow: elevations.small,
      radius: radii.rounded,
      backgroundColor: gray[1],
      distance: spacing.large,
      padding,
      font: {
        color: gray[8],
        title: { weight: fontWeights.regular },
        description: { weight: fontWeights.regular },
      },
      ribbon: {
        backgroundColor: secondary[3],
        radius: radii.rounded,
        padding,
        font: { color: white, weight: fontWeights.bold },
      },
    },
  };
}

/**
 * The labels reach 40 points beyond each side of their dots, so the first and last ones extend
 * into this left and right padding.
 */
export function stepper({ colors, fontWeights, radii, spacing }: OlderBase) {
  const { gray, primary } = colors;
  // Used for line and dots alike, so the filled bar and the steps it has reached show one colour.
  // The labels have their own pair, with `gray[7]` for the inactive ones.
  const backgroundColor = { active: primary[3], inactive: gray[3] };
  return {
    padding: { left: spacing.xxlarge, right: spacing.xxlarge },
    line: { backgroundColor },
    dot: { radius: radii.circle, backgroundColor },
    label: {
      font: { weight: fontWeights.bold },
      color: { active: primary[3], inactive: gray[7] },
    },
  };
}
