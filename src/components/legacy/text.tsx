/*
 * Renders the framework's text with a font chosen by named size, weight and style.
 */
import { Text as FrameworkText, type TextProps } from 'react-native';
import { FONTS } from '@/components/style-constants';
import { fontFamily } from '@/platform/fonts';
import { os } from '@/platform/os';
import { normalizeFontFamily } from './normalize-font-family';

interface Named {
  fontSize?: keyof typeof FONTS.size;
  fontWeight?: keyof typeof FONTS.weight;
  fontStyle?: keyof typeof FONTS.style;
}

/**
 * Android gets weight and style inside the family name alone; other systems get them as separate
 * style values beside one family.
 */
function fontOf({ fontWeight = 'regular', fontStyle = 'normal' }: Named) {
  if (os === 'android') {
    return { fontFamily: normalizeFontFamily(FONTS.family, fontWeight, fontStyle) };
  }
  return { fontFamily: fontFamily(FONTS.family), fontWeight: FONTS.weight[fontWeight], fontStyle };
}

export function Text({
  fontSize = 'medium',
  fontWeight,
  fontStyle,
  style,
  testID = '',
  ...others
}: TextProps & Named) {
  const font = { fontSize: FONTS.size[fontSize], ...fontOf({ fontWeight, fontStyle }) };
  // The caller's `style` follows the font, so it can override any part of it.
  return <FrameworkText {...others} testID={testID} style={[font, style]} />;
}
