/*
 * Holds the looks of the buttons as data and turns them into styles. The table is read by type,
 * then by variant, and gives an entry of colour names. From that entry frameOf makes the frame's
 * style and contentColorOf the colour of the label. An entry may be missing, and the button is
 * then not drawn.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { fontFamily } from '@/platform/fonts';
import { type ColorName, colorOf, kitTokens } from '../theme';

const { fontSizes, fontWeights, fontsFamily, lineHeights, radii, spacing } = kitTokens;

export type ButtonType = 'primary' | 'secondary' | 'inverted';
export type ButtonVariant = 'default' | 'outline' | 'text' | 'link' | 'icon';
export type ButtonSize = 'small' | 'large';

type Colors = { textColor: ColorName; buttonColor?: ColorName; borderColor?: ColorName };

/**
 * The disabled colours are laid over the normal ones in frameOf, so a fill or border left out
 * there keeps its normal colour. The text colour must be given.
 */
type Entry = Colors & { disabled: Colors & { opacity?: number } };

/**
 * Partial, since secondary has no default button and inverted no icon button.
 */
type Table = Readonly<Record<ButtonType, Partial<Record<ButtonVariant, Entry>>>>;

const LOADING_OPACITY = 0.75;

const plain = (textColor: ColorName): Entry => ({ textColor, disabled: { textColor: 'light' } });

const outlined = (color: ColorName): Entry => ({
  textColor: color,
  buttonColor: 'transparent',
  borderColor: color,
  disabled: { textColor: 'light', buttonColor: 'transparent', borderColor: 'clear' },
});

/** On dark backgrounds a disabled button stays white and becomes translucent. */
const onWhite = { textColor: 'secondary', buttonColor: 'foundation.white', opacity: 0.75 } as const;

const plainOnDark: Entry = {
  textColor: 'secondary',
  disabled: { textColor: 'foundation.white', opacity: 0.75 },
};

export const buttonTable: Table = {
  primary: {
    default: {
      textColor: 'foundation.white',
      buttonColor: 'primary',
      disabled: { textColor: 'light', buttonColor: 'clear' },
    },
    outline: outlined('primary'),
    text: plain('primary'),
    link: plain('primary'),
    icon: {
      textColor: 'light',
      buttonColor: 'primary',
      disabled: { textColor: 'light', buttonColor: 'clear' },
    },
  },
  secondary: {
    outline: outlined('secondary'),
    text: plain('secondary'),
    link: plain('secondary'),
    icon: { ...outlined('secondary'), textColor: 'stamina' },
  },
  inverted: {
    default: { textColor: 'secondary', buttonColor: 'foundation.white', disabled: onWhite },
    outline: {
      textColor: 'foundation.white',
      buttonColor: 'transparent',
      borderColor: 'foundation.white',
      disabled: onWhite,
    },
    text: plainOnDark,
    link: plainOnDark,
  },
};

export function getComponentTheme(table: Table, type: ButtonType) {
  return table[type];
}

const face = { fontFamily: fontFamily(fontsFamily.inter.family), fontWeight: fontWeights.semiBold };

/**
 * The paddings sit on the label and not on the frame, so ButtonText can let the spinner lie over
 * them.
 */
export const labelStyles: Record<ButtonSize, TextStyle> = {
  small: {
    ...face,
    fontSize: fontSizes.small,
    lineHeight: lineHeights.xsmall,
    paddingVertical: spacing.xxsmall,
    paddingHorizontal: spacing.small,
  },
  large: {
    ...face,
    fontSize: fontSizes.medium,
    lineHeight: lineHeights.medium,
    paddingVertical: spacing.xsmall,
    paddingHorizontal: spacing.large,
  },
};

/** The frame's fill, border and opacity in the button's current state. */
export function frameOf(entry: Entry, state: { disabled: boolean; loading: boolean }): ViewStyle {
  // A disabled inverted outline button takes its fill from onWhite, which names no border colour,
  // so its white border stays.
  const { buttonColor, borderColor } = state.disabled ? { ...entry, ...entry.disabled } : entry;
  const waiting = state.loading ? LOADING_OPACITY : 1;
  // Disabled wins over loading: a primary button in both states has opacity 1, not 0.75, while an
  // inverted one gets 0.75 from its entry.
  return {
    borderRadius: radii.circle,
    ...(buttonColor ? { backgroundColor: colorOf(buttonColor) } : {}),
    ...(borderColor ? { borderWidth: 1, borderColor: colorOf(borderColor) } : {}),
    opacity: state.disabled ? (entry.disabled.opacity ?? 1) : waiting,
  };
}

export function contentColorOf(entry: Entry, disabled: boolean): string {
  // No merge is needed here, because the disabled colours must include a text colour.
  return colorOf((disabled ? entry.disabled : entry).textColor);
}
