/*
 * Draws the band that ends a widget, or nothing if not wanted.
 */
import { SectionBand } from '@/components/wrappers';

export function Divisor({ visible }: { visible: boolean }) {
  return visible ? <SectionBand testID="list-divisor" mt="xsmall" /> : null;
}
