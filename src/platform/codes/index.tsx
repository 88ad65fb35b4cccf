import Code128 from 'jsbarcode/bin/barcodes/CODE128/CODE128_AUTO';
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { encode } from 'uqr';
import type { BarcodeDrawingProps, QrDrawingProps } from './types';

export type * from './types';

/**
 * Joins neighbouring dark modules to one rectangle, since thin gaps between them would disturb
 * scanners.
 */
function toPath(rows: readonly string[]): string {
  const runs = rows.flatMap((row, y) =>
    [...row.matchAll(/1+/g)].map(
      ({ 0: { length }, index }) => `M${index} ${y}h${length}v1h-${length}z`,
    ),
  );
  return runs.join('');
}

function qrRows(value: string): string[] {
  if (!value) return [];
  try {
    return encode(value, { ecc: 'M', border: 0 }).data.map((row) => row.map(Number).join(''));
  } catch {
    // The text is too long for any code.
    return [];
  }
}

function Modules({ rows }: { rows: readonly string[] }) {
  const viewBox = `0 0 ${rows[0]?.length} ${rows.length}`;
  return (
    <Svg width="100%" height="100%" viewBox={viewBox} preserveAspectRatio="none">
      <Path d={toPath(rows)} fill="#000000" />
    </Svg>
  );
}

/** A CODE128 barcode without a background. */
export function BarcodeDrawing({ value, height, moduleWidth, testID }: BarcodeDrawingProps) {
  const code = new Code128(value, {});
  if (!code.valid()) return null;
  const bars = code.encode().data;
  return (
    <View
      aria-hidden
      testID={testID}
      style={{ width: bars.length * moduleWidth, maxWidth: '100%', height }}
    >
      <Modules rows={[bars]} />
    </View>
  );
}

export function QrDrawing({ value, size, quietZone, testID }: QrDrawingProps) {
  const rows = qrRows(value);
  if (rows.length === 0) return null;
  return (
    <View aria-hidden testID={testID} style={{ width: size, height: size, padding: quietZone }}>
      <Modules rows={rows} />
    </View>
  );
}
