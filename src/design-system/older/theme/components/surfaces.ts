/*
 * Derives the theme records of components that mainly show content, and of the text sizes. Each
 * function picks from the base theme and returns plain data. Brand palettes play no part here: the
 * colours used are the shared ones, so these records come out the same for every brand.
 */
import { allSides, sides } from '../../../theme/components/sides';
import type { OlderBase } from '../base';

/**
 * Holds the common box first and then one record for each kind of card. The kinds differ in shape:
 * `plan` and `gym` nest their margins under `margin`, while `event` uses flat keys such as
 * `marginBottom`, so a style cannot be moved from one to the other unchanged.
 */
export function card({ borders, colors, elevations, fontWeights, radii, spacing }: OlderBase) {
  return {
    backgroundColor: colors.white,
    padding: allSides(spacing.medium),
    radii: radii.rounded,
    elevation: elevations.small,
    ribbon: { radius: radii.circle },
    plan: {
      title: { margin: { top: spacing.xsmall, bottom: spacing.small } },
      price: { margin: { top: spacing.small } },
      period: { margin: { bottom: spacing.xsmall } },
    },
    gym: {
      checkIn: {
        header: { margin: { bottom: spacing.medium } },
        avatar: { border: { radius: radii.rounded, width: borders.small } },
        content: { margin: { top: spacing.medium } },
        title: { font: { weight: fontWeights.regular }, margin: { bottom: spacing.xsmall } },
      },
    },
    event: {
      icon: { fill: colors.dark },
      info: {
        padding: allSides(spacing.medium),
        name: {
          height: spacing.large,
          fontWeight: fontWeights.semibold,
          marginBottom: spacing.xsmall,
        },
        place: { height: spacing.large, color: colors.gray[8], marginBottom: spacing.xsmall },
      },
      date: {
        radius: radii.rounded,
        dayOfWeek: { fontWeight: fontWeights.regular, marginBottom: spacing.xsmall },
        month: { fontWeight: fontWeights.semibold },
      },
    },
  };
}

/**
 * Needs nothing from the base. It is still called with it like the other builders, which
 * JavaScript ignores.
 */
export function grid() {
  return {
    gutter: { desktop: 24, mobile: 16 },
    container: {
      width: 1600,
      margin: { desktop: { left: 71, right: 71 }, mobile: { left: 20, right: 20 } },
    },
  };
}

export function list({ borders, colors, spacing }: OlderBase) {
  return {
    listItem: { padding: sides(spacing.large, spacing.xlarge) },
    border: { width: borders.small, color: colors.gray[3] },
  };
}

/**
 * The height of the bar is a step of the spacing scale, so a change to that scale also changes its
 * thickness.
 */
export function progress({ colors, fontSizes, radii, spacing }: OlderBase) {
  return {
    height: spacing.xsmall,
    backgroundColor: { bar: colors.gray[1] },
    border: { radius: radii.rounded },
    label: { font: { size: fontSizes.xsmall } },
  };
}

/**
 * `colors.rating` is a single colour, not a palette, so it takes no tone.
 */
export function rating({ colors, spacing }: OlderBase) {
  return { backgroundColor: colors.rating, icon: { size: 12 }, gutter: spacing.xxsmall };
}

export function tag({ fontSizes, fontWeights, radii, spacing }: OlderBase) {
  return {
    icon: { margin: { right: spacing.xxsmall } },
    font: { size: fontSizes.xsmall, weight: fontWeights.bold },
    padding: allSides(spacing.xsmall),
    border: { radius: radii.rounded },
  };
}

/**
 * The keys returned here are the entries the text components may name.
 */
export function text({ fontSizes, fontWeights, lineHeights }: OlderBase) {
  // The `keyof` types make a misspelled step a compile error. `textStyle` reads `fontsize` in
  // exactly this spelling.
  const entry = (
    size: keyof typeof fontSizes,
    height: keyof typeof lineHeights,
    weight: keyof typeof fontWeights,
  ) => ({
    fontsize: fontSizes[size],
    lineHeight: lineHeights[height],
    fontWeight: fontWeights[weight],
  });
  // The line height is chosen apart from the size: `h1` pairs the `xxlarge` size with the `xlarge`
  // height. `h4` and `p` differ in weight alone.
  return {
    h1: entry('xxlarge', 'xlarge', 'bold'),
    h2: entry('xlarge', 'large', 'bold'),
    h3: entry('large', 'medium', 'bold'),
    h4: entry('medium', 'small', 'bold'),
    p: entry('medium', 'small', 'regular'),
    small: entry('small', 'small', 'regular'),
    tiny: entry('xsmall', 'xsmall', 'regular'),
  };
}
