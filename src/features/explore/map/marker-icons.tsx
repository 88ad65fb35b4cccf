/*
 * Draws the pictures for the results and for the member's position on the map. The pins are one
 * vector shape in different colours, while the dot and the position are plain views with rounded
 * corners. The caller chooses the kind.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

const PIN =
  'M14 2a9.5 9.5 0 0 0-9.5 9.5c0 6 6.2 11.7 8.5 13.9a1.45 1.45 0 0 0 2 0c2.3-2.2 8.5-7.9 8.5-13.9A9.5 9.5 0 0 0 14 2Z';
const DARK_GREEN = '#034036';
const INK = '#1D1D1F';

/**
 * The outline is drawn even when it has the colour of the fill. Without it a selected pin would
 * look smaller than a default one.
 */
function Pin({ fill, outline, dot }: { fill: string; outline: string; dot: string }) {
  return (
    <Svg width={28} height={28} viewBox="0 0 28 28">
      <Path d={PIN} fill={fill} stroke={outline} strokeWidth={1.4} />
      <Circle cx={14} cy={11.5} r={3.4} fill={dot} />
    </Svg>
  );
}

export type MarkerKind = 'default' | 'selected' | 'collapsed';

export function MarkerIcon({ type }: { type: MarkerKind }) {
  if (type === 'collapsed') return <View style={styles.dot} />;
  if (type === 'selected') return <Pin fill={DARK_GREEN} outline={DARK_GREEN} dot="#DCFF79" />;
  return <Pin fill="#FAF9F5" outline={INK} dot={INK} />;
}

export function IconUserLocation() {
  return (
    <View style={styles.halo}>
      <View style={styles.position} />
    </View>
  );
}

/**
 * A circle here is a square whose radius is half its side, such as 48 and 24, so both numbers must
 * change together.
 */
const styles = StyleSheet.create({
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: DARK_GREEN },
  halo: {
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: 'rgba(1, 117, 240, 0.3)',
    backgroundColor: 'rgba(1, 117, 240, 0.1)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  position: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: '#FFFFFF',
    backgroundColor: '#0175F0',
    boxShadow: '0px 2px 3px rgba(80, 80, 80, 0.25)',
  },
});
