import type { SvgProps } from 'react-native-svg';

declare module 'react-native-svg/lib/typescript/elements/Svg' {
  interface SvgProps {
    xmlns?: string;
  }
}

/** What a screen may hand to an illustration: all of it goes on to the drawing's root. */
export type IllustrationProps = SvgProps & {
  /** Styled wrappers hand it over; the drawing keeps its own width and height. */
  size?: number;
};
