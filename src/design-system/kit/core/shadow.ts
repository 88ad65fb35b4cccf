import type { ComposedTheme } from '../../theme';

/**
 * A soft shadow in the ink colour as a `boxShadow`, which looks the same on every platform. The
 * numeric elevation would draw a grey shadow on Android and none elsewhere.
 */
export function shadow({ elevations }: ComposedTheme, value: unknown): string | undefined {
  const named = typeof value === 'string' ? Reflect.get(elevations, value) : value;
  if (typeof named !== 'number' || named <= 0) return undefined;
  return `0px ${named}px ${named * 3}px 0px rgba(28, 20, 67, ${named > 4 ? 0.16 : 0.1})`;
}
