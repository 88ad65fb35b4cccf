/*
 * Derives the theme records of the fields one types into or chooses from. The input record is the
 * common ground: the autocomplete extends it and the text area uses the same builder. The dropdown
 * stands apart, with its own parts and a set of records for its states.
 */
import { allSides, sides } from '../../../theme/components/sides';
import type { OlderBase } from '../base';

/**
 * A change here also reaches the autocomplete and the text area. `typed` holds the look of a field
 * that has content: a stronger border and a smaller, bold label.
 */
export function input({ borders, colors, fontSizes, fontWeights, radii, spacing }: OlderBase) {
  // This palette answers to positions and to names: `gray.medium` is `gray[7]` and `gray.darker`
  // is `gray[9]`.
  const { gray } = colors;
  return {
    width: 320,
    height: 52,
    font: {
      color: { default: gray.medium, focus: gray.darker },
      size: fontSizes.small,
      weight: fontWeights.regular,
    },
    border: {
      width: borders.small,
      radius: radii.rounded,
      color: { default: gray[4], typed: gray.darker },
    },
    padding: allSides(spacing.medium),
    label: {
      color: { default: gray.medium, focus: gray.darker },
      padding: { right: spacing.xxsmall, left: spacing.xxsmall },
      font: {
        size: { default: fontSizes.small, typed: fontSizes.xsmall },
        weight: { default: fontWeights.regular, typed: fontWeights.bold },
      },
    },
    helper: {
      color: gray.medium,
      margin: { top: spacing.xxsmall },
      font: { size: fontSizes.xsmall },
    },
  };
}

/**
 * Takes the whole base, not just parts of it, because it must pass it on to `input`. Its own keys
 * come after the spread, so one named like an input key would replace that entire record, not
 * merge with it.
 */
export function autoComplete(base: OlderBase) {
  const { colors, fontSizes, fontWeights, lineHeights, spacing } = base;
  return {
    ...input(base),
    field: { backgroundColor: colors.white },
    list: {
      padding: allSides(spacing.medium),
      font: {
        size: fontSizes.small,
        weight: { default: fontWeights.regular, matched: fontWeights.bold },
        lineHeight: lineHeights.small,
      },
      backgroundColor: { default: colors.white, hover: colors.gray.background },
    },
  };
}

export function dropdown({
  borders,
  colors,
  fontSizes,
  fontWeights,
  lineHeights,
  radii,
  spacing,
}: OlderBase) {
  // `dark` is a colour of its own and not the same entry as `gray.dark`, which is `gray[8]`; both
  // are used below.
  const { dark, gray, primary, white } = colors;
  // The upper corners are sharp so that the open list joins the selector above it. The list and
  // its options share this object.
  const listRadius = {
    topLeft: radii.sharp,
    topRight: radii.sharp,
    bottomRight: radii.rounded,
    bottomLeft: radii.rounded,
  };
  // `hover`, `disabled` and `selected` repeat the structure of the resting look but hold only what
  // changes. For example, `disabled` says nothing about options, so those keep their usual values.
  // In the backdrop's actions, `top` must follow the spread, or the large padding would overwrite
  // the zero.
  return {
    width: 320,
    selector: {
      background: white,
      padding: allSides(spacing.medium),
      border: { width: borders.small, radius: radii.rounded, color: gray[4] },
    },
    arrow: { fill: gray[7] },
    input: { font: { color: gray[7], size: fontSizes.small, lineHeight: lineHeights.small } },
    button: { padding: { right: spacing.medium } },
    optionsList: {
      backgroundColor: white,
      border: { radius: listRadius, width: borders.small, color: dark },
    },
    option: {
      height: spacing.xxlarge,
      backgroundColor: white,
      padding: sides(spacing.zero, spacing.medium),
      border: { width: borders.small, color: gray[1], radius: listRadius },
      font: {
        color: gray.dark,
        size: fontSizes.small,
        lineHeight: lineHeights.small,
        weight: fontWeights.regular,
      },
    },
    backdrop: {
      content: {
        height: 320,
        backgroundColor: white,
        border: { radius: { topLeft: radii.rounded, topRight: radii.rounded } },
        title: { padding: sides(spacing.large, spacing.zero) },
        option: { padding: allSides(spacing.large) },
        actions: { padding: { ...allSides(spacing.large), top: spacing.zero } },
      },
    },
    hover: {
      selector: { border: { color: dark } },
      option: { backgroundColor: gray[1] },
    },
    disabled: {
      selector: { border: { color: gray[3] } },
      input: { font: { color: gray[3] } },
      arrow: { fill: gray[3] },
    },
    selected: {
      selector: { border: { color: dark } },
      arrow: { fill: primary[3] },
      input: { font: { color: dark } },
      optionsList: { border: { color: dark } },
      option: { font: { color: dark, weight: fontWeights.bold } },
    },
  };
}
