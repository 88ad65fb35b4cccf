export type Bounds = { min: number; max: number; step: number };

const STEPS: Readonly<Record<string, number>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 5,
  PageDown: -5,
};

/** The nearest value that the handle can take between its neighbours. */
export function snap(wanted: number, { min, max, step }: Bounds, origin: number): number {
  const onScale = origin + Math.round((wanted - origin) / step) * step;
  // Cuts off the rounding errors of steps such as 0.1.
  return Number(Math.min(Math.max(onScale, min), max).toFixed(10));
}

/** The value after a key press, or undefined for keys that don't move the handle. */
export function valueAfterKey(key: string, value: number, bounds: Bounds): number | undefined {
  if (key === 'Home') return bounds.min;
  if (key === 'End') return bounds.max;
  const steps = STEPS[key];
  return steps === undefined ? undefined : value + steps * bounds.step;
}
