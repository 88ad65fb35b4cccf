/*
 * Draws the app's loading indicators and its photo placeholder from glyphs and plain views. The
 * movement comes from `LoopingView`, which is told the motion by name.
 */
import { View, type ViewProps } from 'react-native';
import { LoopingView } from '@/platform/motion';
import { type Glyph, GlyphView } from '@/platform/vector';
import { palette } from '../tokens';

/**
 * Two half circles of radius 9, from (3, 12) to (21, 12) and back, so the centre is (12, 12).
 */
const ring: Glyph = { lines: 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0z' };
/**
 * Starts at the ring's highest point, (12, 3), and has the same radius, so it stays on the ring
 * while it spins.
 */
const arc: Glyph = { lines: 'M12 3a9 9 0 0 1 8.5 12' };
const picture: Glyph = {
  lines:
    'M6 4h12a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3zM3.5 17l4.8-5 4 4 2.7-2.6 5.5 4.6M15 8.5h.01',
};

type LoadingProps = ViewProps & { size?: number; color?: string; trackColor?: string };

/** The spinner that the whole app uses. */
export function LoadingAnimation({
  size = 48,
  color = palette.vibin,
  trackColor = palette.lightNew,
  style,
  ...others
}: LoadingProps) {
  // Both glyphs share this box. The arc lies over the ring with `absolute`, and would otherwise be
  // placed below it.
  const box = { width: size, height: size };
  return (
    <View {...others} style={[box, style]}>
      <GlyphView {...box} glyph={ring} fill={trackColor} />
      <LoopingView motion="spin" style={{ ...box, position: 'absolute' }}>
        <GlyphView {...box} glyph={arc} fill={color} />
      </LoopingView>
    </View>
  );
}

/** A thin line that runs across the top of something that is loading. */
export function LineAnimation({ height = 5, style, ...others }: ViewProps & { height?: number }) {
  // `overflow` hides the parts of the moving line that pass the ends of the track.
  const track = { height, overflow: 'hidden', backgroundColor: palette.lightNew } as const;
  const line = {
    height,
    width: '33%',
    borderRadius: height,
    backgroundColor: palette.vibin,
  } as const;
  return (
    <View {...others} style={[track, style]}>
      <LoopingView motion="sweep" style={line} />
    </View>
  );
}

/** A placeholder for a photo. */
export function GalleryAnimation({ size = 350, style, ...others }: ViewProps & { size?: number }) {
  const box = {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
  } as const;
  // The picture stays at 96 whatever the box measures: in the usual 350 it has (350 - 96) / 2 =
  // 127 free on each side.
  return (
    <LoopingView {...others} motion="pulse" style={[box, style]}>
      <GlyphView width={96} height={96} glyph={picture} fill={palette.neutralNew} />
    </LoopingView>
  );
}
