import { View } from 'react-native';
import type { Vector } from './types';

export type * from './types';

/** An SVG element of the browser, so that the start needs no drawing library. */
export const GlyphView: Vector['GlyphView'] = ({
  glyph: { areas, lines },
  fill,
  width,
  height,
  title,
  ...others
}) => (
  <View {...others}>
    {/* biome-ignore lint/a11y/noSvgWithoutTitle: an icon without a title is decoration */}
    <svg width={width} height={height} viewBox="0 0 24 24" fill="none" aria-hidden={!title}>
      {title && <title>{title}</title>}
      {areas && <path d={areas} fill={fill} fillRule="evenodd" />}
      {lines && (
        <path
          d={lines}
          stroke={fill}
          strokeWidth={1.75}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </svg>
  </View>
);
