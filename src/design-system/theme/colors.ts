/*
 * Adds names for use to the raw colour tokens; the feedback colours come as pairs of light and
 * dark.
 */
import type { Paint, TokenSet } from '../assets/tokens';

type ColorPair = readonly [Paint, Paint] & {
  readonly light: Paint;
  readonly dark: Paint;
};

/**
 * Can be read by place or by name: feedback.success[1] and feedback.success.dark are both
 * colors.hope.
 */
function pair(light: Paint, dark: Paint): ColorPair {
  return Object.assign([light, dark] as const, { light, dark });
}

/** Adds the roles by which screens name colours, such as "text.primary". */
export function withRoles(colors: TokenSet['colors']) {
  // The tokens are spread first, so a role replaces a token of the same name.
  return {
    ...colors,
    primary: colors.vibin,
    secondary: colors.stamina,
    feedback: {
      success: pair(colors.success, colors.hope),
      informative: pair(colors.neutral, colors.relax),
      attention: pair(colors.attention, colors.verve),
      neutral: pair(colors.light, colors.medium),
    },
    text: { primary: colors.stamina, secondary: colors.deep, disabled: colors.light },
    elements: {
      selectionAndIcons: colors.medium,
      lineAndBorders: colors.light,
      backgroundAndDisabled: colors.clear,
    },
  };
}
