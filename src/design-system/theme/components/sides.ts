export function allSides(value: number) {
  return { top: value, right: value, bottom: value, left: value };
}

/** Spacing above and below, and at both sides. */
export function sides(vertical: number, horizontal: number) {
  return { top: vertical, right: horizontal, bottom: vertical, left: horizontal };
}
