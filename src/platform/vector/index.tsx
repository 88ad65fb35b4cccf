import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import type { Vector } from './types';

export type * from './types';

export const GlyphView: Vector['GlyphView'] = ({
  glyph: { areas, lines },
  fill,
  width,
  height,
  title,
  ...others
}) => (
  <View aria-label={title} {...others}>
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      {areas && <Path d={areas} fill={fill} fillRule="evenodd" />}
      {lines && (
        <Path
          d={lines}
          stroke={fill}
          strokeWidth={1.75}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  </View>
);
