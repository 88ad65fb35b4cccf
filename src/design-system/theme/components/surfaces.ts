/*
 * Derives the looks of panels, bars and page parts from the shared tokens. floating is the common
 * base: bottomSheet starts from its record and replaces the radius. The other functions stand
 * alone.
 */
import type { ThemeBase } from '../compose';

/** The common look of everything that floats above a page. */
export function floating({ colors, elevations, radii, spacing }: ThemeBase) {
  return {
    backgroundColor: colors.white,
    radius: radii.regular,
    padding: spacing.medium,
    elevation: elevations.large,
  };
}

/**
 * radius must follow the spread to replace floating's. In the backdrop the last two digits are the
 * opacity: 0x99 is 153 of 255, which is 60%.
 */
export function bottomSheet(base: ThemeBase) {
  return {
    ...floating(base),
    radius: base.radii.rounded,
    handle: { width: 40, height: 4, color: base.colors.light },
    backdrop: '#1C144399' as const,
  };
}

export function header({ colors, spacing }: ThemeBase) {
  return { height: spacing.xxxlarge, backgroundColor: colors.clear, color: colors.text.primary };
}

export function navigationMenu({ colors, spacing }: ThemeBase) {
  return {
    height: spacing.xxxlarge,
    backgroundColor: colors.white,
    active: colors.primary,
    inactive: colors.text.secondary,
  };
}

export function accordion({ borders, colors, spacing }: ThemeBase) {
  return {
    padding: spacing.small,
    border: { width: borders.small, color: colors.elements.lineAndBorders },
  };
}

export function grid({ spacing }: ThemeBase) {
  return { gutter: spacing.small, margin: spacing.medium };
}

export function heading({ colors }: ThemeBase) {
  return { color: colors.text.primary };
}

/**
 * backgroundColor is the record of all statuses; pick one paint, such as success.light, before
 * drawing.
 */
export function feedback({ colors, spacing }: ThemeBase) {
  return { backgroundColor: colors.feedback, padding: spacing.large, gap: spacing.small };
}

export function spinner({ colors, spacing }: ThemeBase) {
  return { color: colors.primary, size: spacing.xlarge };
}
