/*
 * Supplies small building blocks that the challenge screens share. Texts from the server go
 * through `TranslationText` with the `challenge` namespace, and icons named by the server go
 * through `NamedIcon`, so an unknown icon leaves a line with its text only.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';
import { Spinner } from '@/components/animations';
import { NavigationHeader, type NavigationHeaderProps } from '@/components/headers';
import { type ServerText, TranslationText } from '@/components/texts';
import { SectionBand } from '@/components/wrappers';
import { findIcon } from '@/design-system/assets';
import { Box, Icon, type IconProps, Text } from '@/design-system/kit';

/**
 * The props come last, so a screen can replace each of these defaults.
 */
export const Header = (props: NavigationHeaderProps) => (
  <NavigationHeader background="white" titleVariant="stamina" numberOfLines={1} {...props} />
);

/** The icon that the server names; nothing if the set doesn't have it. */
export function NamedIcon({ name, ...others }: Omit<IconProps, 'as'> & { name?: string | null }) {
  const glyph = findIcon(name);
  return glyph ? <Icon as={glyph} {...others} /> : null;
}

export const LoadingIndicator = () => (
  <Box alignItems="center" p="small">
    <Spinner />
  </Box>
);

/** A section of the challenge page, below a grey strip. */
export function Section({ title, children }: { title?: ServerText; children: ReactNode }) {
  // Without a title the heading is left out, but strip and padding stay.
  return (
    <>
      <SectionBand />
      <Box p="medium" gap="xsmall">
        {title && (
          <TranslationText namespace="challenge" label={title} bold accessibilityRole="header" />
        )}
        {children}
      </Box>
    </>
  );
}

export interface InfoLine {
  icon?: string | null;
  label: ServerText;
}

/**
 * The label serves as React key, by its translation key or else by its plain value. Two lines with
 * the same label in one list would clash.
 */
export function InfoLines({ lines }: { lines: readonly InfoLine[] }) {
  return (
    <Box gap="xsmall">
      {lines.map(({ icon, label }) => (
        <Box key={label.key ?? label.value} flexDirection="row" alignItems="center" gap="xsmall">
          <NamedIcon name={icon} size="small" fill="stamina" />
          <TranslationText as={Text.Body2} namespace="challenge" label={label} flex={1} />
        </Box>
      ))}
    </Box>
  );
}

/** The ways to earn points. */
export function Topics({ topics }: { topics: readonly InfoLine[] }) {
  return topics.map(({ icon, label }) => (
    <Box key={label.key} flexDirection="row" alignItems="center" gap="xsmall">
      <Box
        width={32}
        height={32}
        bRadius="circle"
        bg="clearNew"
        alignItems="center"
        justifyContent="center"
      >
        <NamedIcon name={icon} size="small" />
      </Box>
      <TranslationText as={Text.Body2} namespace="challenge" label={label} bold flex={1} />
    </Box>
  ));
}

/**
 * The outline lies 5 to the left of the filled disc. With radius 27 and half a stroke of 1.25 it
 * spans 0.75 to 57.25 in height, which just fits the 58 of the view box.
 */
export const DoneSign = () => (
  <Svg width={64} height={58} viewBox="0 0 64 58" fill="none" strokeLinecap="round" aria-hidden>
    <Circle cx={34} cy={29} r={27} fill="#DCFF79" />
    <Circle cx={29} cy={29} r={27} stroke="#034036" strokeWidth={2.5} />
    <Path d="M17 30l8 8 16-17" stroke="#034036" strokeWidth={3.5} strokeLinejoin="round" />
  </Svg>
);
