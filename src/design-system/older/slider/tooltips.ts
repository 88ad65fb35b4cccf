export type TooltipEntry = {
  title?: string;
  description?: string;
  ribbon?: string;
  visible?: boolean;
  /** The entry is for this value only. */
  step?: number;
};

/** The first entry that may be shown at a thumb's value. */
export function tooltipFor(
  entries: readonly TooltipEntry[],
  value: number | undefined,
): TooltipEntry | undefined {
  return entries.find(({ step, visible }) => visible && (step === undefined || step === value));
}

/** The whole numbers of a track, each with whether it lies in the chosen stretch. */
export function marksOf(min: number, max: number, values: readonly number[]) {
  const [first = min, last] = values;
  const isActive = (mark: number) =>
    last === undefined ? mark < first : first < mark && mark < last;
  const count = Math.max(Math.floor(max - min) + 1, 0);
  return Array.from({ length: count }, (_, index) => min + index).map((mark) => ({
    mark,
    active: isActive(mark),
  }));
}
