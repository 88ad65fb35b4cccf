/*
 * Gives each control its sizes, colours and spacing, taken mostly from the shared tokens. The
 * functions only read the theme base they get, so the order of calls doesn't matter. textArea and
 * dropdown start from input's record, so a change there reaches all three. Sizes written as plain
 * numbers don't follow the token scales and stay as they are when the tokens change.
 */
import type { Paint } from '../../assets/tokens';
import type { ThemeBase } from '../compose';

/** The colours of a control at rest, pressed and disabled. */
const scheme = (
  background: Paint,
  content: Paint,
  pressed: Paint,
  border: Paint = 'transparent',
) => ({
  background,
  content,
  pressed,
  border,
});

/**
 * Only outline passes a border colour to scheme; the other looks get a transparent one. Pressed
 * colours written in hex don't follow the tokens, so a new primary or secondary needs them changed
 * by hand. In '#FFFFFF24' the last two digits are the opacity: 0x24 is 36 of 255, about 14% white
 * over what lies behind.
 */
export function button({ borders, colors, radii, spacing }: ThemeBase) {
  return {
    /** Controls are at least 44 high, except for a small link in a line of text. */
    height: { default: 52, small: 44, link: 32 },
    round: { default: 48, small: 44 },
    padding: { default: spacing.large, small: spacing.small },
    radius: radii.circle,
    borderWidth: borders.small,
    gap: spacing.xxsmall,
    filled: {
      default: scheme(colors.primary, colors.white, '#5327C4'),
      secondary: scheme(colors.secondary, colors.white, '#372B68'),
      inverted: scheme(colors.white, colors.secondary, colors.lightest),
    },
    outline: {
      default: scheme('transparent', colors.primary, colors.clearNew, colors.primary),
      secondary: scheme('transparent', colors.secondary, colors.clear, colors.secondary),
      inverted: scheme('transparent', colors.white, '#FFFFFF24', colors.white),
    },
    plain: {
      default: scheme('transparent', colors.primary, colors.clearNew),
      secondary: scheme('transparent', colors.secondary, colors.clear),
      inverted: scheme('transparent', colors.white, '#FFFFFF24'),
    },
    icon: {
      default: scheme(colors.white, colors.secondary, colors.lightest),
      secondary: scheme(colors.clear, colors.secondary, colors.lightest),
      primary: scheme(colors.primary, colors.white, '#5327C4'),
      inverted: scheme('transparent', colors.white, '#FFFFFF24'),
    },
    disabled: { background: colors.lightest, content: colors.medium, border: colors.light },
    focus: { color: colors.primary, width: borders.medium },
  };
}

export function skeleton({ colors, radii }: ThemeBase) {
  return {
    color: { default: colors.lightest, secondary: colors.light },
    radius: { text: radii.xsmall, rectangular: radii.small },
  };
}

/**
 * The size is spacing.large, as in checkbox and radioGroup, so a change to that step resizes all
 * three, along with the paddings that use it.
 */
export function icon({ colors, spacing }: ThemeBase) {
  return { fill: colors.text.primary, size: spacing.large };
}

/**
 * Items have a minHeight instead of a height, so a row with long text can grow past 56.
 */
export function list({ borders, colors, spacing }: ThemeBase) {
  return {
    item: { padding: { vertical: spacing.small, horizontal: spacing.zero }, minHeight: 56 },
    border: { width: borders.small, color: colors.elements.lineAndBorders },
  };
}

export function divider({ borders, colors }: ThemeBase) {
  return { height: borders.small, color: colors.elements.lineAndBorders };
}

export function avatar({ colors, radii, spacing }: ThemeBase) {
  return { backgroundColor: colors.clearNew, radius: radii.small, size: spacing.xxlarge };
}

/**
 * backgroundColor is the whole feedback record, not one paint: the reader picks a status and a
 * side, as in backgroundColor.success.light. The text colour is the same for each status, so it
 * must be legible on all of them.
 */
export function tag({ colors, fontSizes, radii, spacing }: ThemeBase) {
  return {
    backgroundColor: colors.feedback,
    color: colors.text.primary,
    radius: radii.xsmall,
    fontSize: fontSizes.xsmall,
    padding: {
      default: { vertical: spacing.xxxsmall, horizontal: spacing.xxsmall },
      small: { vertical: spacing.zero, horizontal: spacing.xxsmall },
      large: { vertical: spacing.xxsmall, horizontal: spacing.xsmall },
    },
  };
}

/**
 * As in tag, a status has to be picked from backgroundColor before painting.
 */
export function banner({ colors, radii, spacing }: ThemeBase) {
  return {
    backgroundColor: colors.feedback,
    color: colors.text.primary,
    radius: radii.small,
    padding: spacing.small,
  };
}

/**
 * The accent keys differ from the feedback statuses: failure exists only here, informative and
 * neutral only there. A feedback status therefore can't serve as a key without being mapped first.
 */
export function snackbar({ colors, elevations, radii, spacing }: ThemeBase) {
  return {
    backgroundColor: colors.secondary,
    color: colors.white,
    accent: { success: colors.neon, attention: colors.energy, failure: colors.blush },
    elevation: elevations.large,
    radius: radii.small,
    padding: spacing.small,
    margin: spacing.small,
    duration: { fast: 3000, slow: 6000 },
  };
}

export function result({ colors, spacing }: ThemeBase) {
  return {
    gap: spacing.xsmall,
    padding: spacing.small,
    title: { color: colors.text.primary },
    subTitle: { color: colors.text.secondary },
    badge: { size: spacing.medium },
  };
}

export function rating({ colors, spacing }: ThemeBase) {
  return { fill: colors.energy, empty: colors.light, gap: spacing.xxxsmall, size: spacing.small };
}

export function actionRequirement({ colors, radii, spacing }: ThemeBase) {
  return {
    backgroundColor: colors.white,
    radius: radii.regular,
    padding: spacing.large,
    gap: spacing.small,
  };
}

export function checkbox({ borders, colors, radii, spacing }: ThemeBase) {
  return {
    size: spacing.large,
    radius: radii.xsmall,
    borderWidth: borders.medium,
    borderColor: colors.elements.selectionAndIcons,
    checked: { backgroundColor: colors.primary, color: colors.white },
    disabled: { backgroundColor: colors.lightest, color: colors.medium },
  };
}

/**
 * The thumb must stay smaller than the track is high. Centred, 26 in 32 leaves 3 above and below;
 * with the same 3 at the ends, the thumb travels 52 - 26 - 6 = 20.
 */
export function checkboxSwitch({ colors, elevations, radii }: ThemeBase) {
  return {
    track: { width: 52, height: 32, off: colors.medium, on: colors.primary, radius: radii.circle },
    thumb: { size: 26, color: colors.white, elevation: elevations.small },
    disabled: { backgroundColor: colors.light },
  };
}

export function input({ borders, colors, radii, spacing }: ThemeBase) {
  return {
    height: 56,
    radius: radii.small,
    backgroundColor: colors.white,
    color: colors.text.primary,
    placeholder: colors.medium,
    padding: spacing.small,
    border: {
      width: borders.small,
      color: colors.elements.selectionAndIcons,
      focused: colors.primary,
      error: colors.feedback.attention.dark,
    },
    label: { color: colors.text.secondary },
    helper: { color: colors.text.secondary, error: colors.feedback.attention.dark },
    readOnly: { backgroundColor: colors.elements.backgroundAndDisabled },
  };
}

/**
 * height follows the spread, so 128 replaces input's 56; in the other order it would be lost.
 */
export function textArea(base: ThemeBase) {
  return { ...input(base), height: 128 };
}

/**
 * The field keeps input's height of 56, while options are at least 48 high. list and option are
 * new keys and replace nothing of input's.
 */
export function dropdown(base: ThemeBase) {
  return {
    ...input(base),
    list: { elevation: base.elevations.medium, radius: base.radii.small },
    option: { minHeight: 48, selected: base.colors.clearNew },
  };
}

export function slider({ colors, elevations, spacing }: ThemeBase) {
  return {
    track: { height: spacing.xxxsmall, active: colors.primary, inactive: colors.light },
    thumb: { size: 28, color: colors.white, border: colors.primary, elevation: elevations.small },
  };
}

/**
 * content.active is white for both active colours, so each of them must be dark enough to carry
 * it.
 */
export function stepper({ colors, spacing }: ThemeBase) {
  return {
    size: spacing.xlarge,
    active: { default: colors.primary, secondary: colors.secondary },
    inactive: colors.light,
    content: { active: colors.white, inactive: colors.text.secondary },
  };
}

/**
 * Has only the track's colour; the filled part must get its colour from elsewhere.
 */
export function progress({ colors, radii, spacing }: ThemeBase) {
  return { height: spacing.xxsmall, radius: radii.circle, track: colors.lightNew };
}

/**
 * Size, border width and border colour are the same as checkbox's, so a change to one of the two
 * makes them differ side by side.
 */
export function radioGroup({ borders, colors, spacing }: ThemeBase) {
  return {
    size: spacing.large,
    borderWidth: borders.medium,
    borderColor: colors.elements.selectionAndIcons,
    selected: colors.primary,
    gap: spacing.xsmall,
  };
}
