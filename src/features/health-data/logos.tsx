/*
 * Draws the pictures of the health-data screens as vector shapes, so no image files are loaded
 * here. The logos share one square tile, which sets size, corners and shadow, and differ in what
 * they put inside it. The Google Fit icon and the Google mark can also be used without a tile.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';
import { icons, palette } from '@/design-system/assets';
import { Box, type Color, Icon } from '@/design-system/kit';

/**
 * An outline in a 24 by 24 box. Google Fit strokes it and Apple Health fills it, so a change here
 * alters both, and each Svg that uses it needs the same viewBox.
 */
const HEART = 'M12 20.5 4.2 12.7a5 5 0 0 1 7.1-7.1l.7.7.7-.7a5 5 0 0 1 7.1 7.1Z';

function Tile({
  testID,
  bg = 'white',
  children,
}: {
  testID: string;
  bg?: Color;
  children: ReactNode;
}) {
  return (
    <Box
      testID={testID}
      width={100}
      height={100}
      bRadius="rounded"
      bg={bg}
      elevation="medium"
      alignItems="center"
      justifyContent="center"
    >
      {children}
    </Box>
  );
}

/** Pictures of our own for Google Fit and Apple Health, because their logos may not be shipped. */
export function GoogleFitIcon({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden>
      <Path d={HEART} stroke="#2F6FE4" strokeWidth={2} strokeLinejoin="round" />
      <Path
        d="M7 11.5h2.5L11 9l2 5 1.5-2.5H17"
        stroke={palette.hope}
        strokeWidth={1.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

export const GoogleFitLogo = () => (
  <Tile testID="google-fit-logo">
    <GoogleFitIcon size={60} />
  </Tile>
);

export const AppleHealthLogo = () => (
  <Tile testID="apple-health-logo">
    <Svg width={60} height={60} viewBox="0 0 24 24" aria-hidden>
      <Path d={HEART} fill={palette.uplift} />
    </Svg>
  </Tile>
);

export const KestovaLogo = () => (
  <Tile testID="kestova-logo" bg="vibin">
    <Icon as={icons.KestovaIcon} size={56} fill="white" />
  </Tile>
);

/**
 * Arcs of radius 8 around the centre 22.5, 22.5 of the 45 by 45 box. The last path first draws the
 * bar from the centre to the right. With a stroke of 4 the ring reaches from 6 to 10, well inside
 * the white disc of 18. Colours serve as React keys, so they must differ.
 */
const LETTER = [
  ['#EA4335', 'M15.6 18.5a8 8 0 0 1 12.3-1.9'],
  ['#FBBC05', 'M15.6 26.5a8 8 0 0 1 0-8'],
  ['#34A853', 'M27.9 28.4a8 8 0 0 1-12.3-1.9'],
  ['#4285F4', 'M22.5 22.5h8a8 8 0 0 1-2.6 5.9'],
];

export const GoogleMark = () => (
  <Svg width={45} height={45} viewBox="0 0 45 45" fill="none" aria-hidden>
    <Circle cx={22.5} cy={22.5} r={18} fill="white" />
    {LETTER.map(([colour, path]) => (
      <Path key={colour} d={path} stroke={colour} strokeWidth={4} />
    ))}
  </Svg>
);
