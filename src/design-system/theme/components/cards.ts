/*
 * Maps the shared tokens to the looks of cards: the general one and those of plans, gyms and
 * events. card gives the full record, while cardNative and cardWeb give smaller ones with the same
 * nesting, whose values add to card's or replace them when laid over it. The functions keep no
 * state, and apart from the plan's radius of 16 their values come from the tokens.
 */
import type { ThemeBase } from '../compose';
import { allSides } from './sides';

/**
 * The card's own corner is under `radii`, but nested parts such as plan and ribbon have theirs
 * under `radius`, so readers must use the right key. In the plan's padding, top follows the spread
 * and replaces that side only: the other three keep spacing.large.
 */
export function card({
  borders,
  colors,
  elevations,
  fontSizes,
  fontWeights,
  radii,
  spacing,
}: ThemeBase) {
  return {
    backgroundColor: colors.white,
    padding: allSides(spacing.small),
    radii: radii.small,
    elevation: elevations.small,
    ribbon: { radius: radii.circle },
    plan: {
      padding: { ...allSides(spacing.large), top: spacing.xxxlarge },
      radius: 16,
      tag: { position: { top: spacing.large, left: spacing.large } },
      subtitle: {
        margin: { bottom: spacing.xxsmall },
        font: {
          color: colors.text.secondary,
          weight: fontWeights.medium,
          size: fontSizes.xsmall,
        },
      },
      title: { color: colors.text.primary },
      description: { color: colors.text.secondary },
      price: {
        currency: { margin: { right: spacing.xxxsmall } },
        margin: { top: spacing.xxsmall },
      },
      list: {
        item: { margin: { bottom: spacing.small }, font: { color: colors.text.primary } },
        button: {
          font: {
            color: colors.secondary,
            size: fontSizes.xsmall,
            weight: fontWeights.medium,
          },
          margin: { top: spacing.xsmall },
        },
      },
      actions: { buttonText: { margin: { bottom: spacing.zero } } },
    },
    gym: {
      checkIn: {
        header: { margin: { bottom: spacing.small } },
        avatar: { border: { radius: radii.small, width: borders.small } },
        content: { margin: { top: spacing.small } },
        title: {
          font: { weight: fontWeights.regular },
          margin: { bottom: spacing.xxsmall },
        },
      },
    },
    event: {
      icon: { fill: colors.text.primary },
      info: {
        padding: allSides(spacing.small),
        name: {
          height: spacing.medium,
          fontWeight: fontWeights.medium,
          fontSize: fontSizes.medium,
          marginBottom: spacing.xxsmall,
        },
        place: {
          height: spacing.medium,
          color: colors.text.secondary,
          marginBottom: spacing.xxsmall,
        },
      },
      date: {
        backgroundColor: colors.primary,
        radius: radii.small,
        dayOfWeek: { fontWeight: fontWeights.regular, marginBottom: spacing.xxsmall },
        month: { fontWeight: fontWeights.medium },
      },
    },
  };
}

/**
 * Laying this over card takes a deep merge: a shallow one would replace the whole plan and lose
 * its padding, tag and subtitle. Merged deeply, price has the top margin from card and the bottom
 * margin from here, and buttonText gets both margins in the same way.
 */
export function cardNative({ colors, lineHeights, spacing }: ThemeBase) {
  return {
    plan: {
      title: { margin: { bottom: spacing.xxsmall }, lineHeight: lineHeights.medium },
      description: { color: colors.text.secondary },
      price: { margin: { bottom: spacing.large } },
      list: {
        margin: { top: spacing.large },
        item: { icon: { margin: { right: spacing.xxsmall } } },
      },
      actions: {
        buttonText: { margin: { top: spacing.xsmall } },
        margin: { top: spacing.xxsmall },
      },
    },
  };
}

/**
 * Sets all four sides, so nothing of card's smaller padding is left once this is laid over it.
 */
export function cardWeb({ spacing }: ThemeBase) {
  return { padding: allSides(spacing.large) };
}
