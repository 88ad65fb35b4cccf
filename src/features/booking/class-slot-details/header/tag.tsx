/*
 * Draws the tag in the header of a class's details and reports presses on it. The tag's
 * `__typename` picks one of two looks: an outlined pill with a flame or a dot, or a filled pill
 * that hands its title to a countdown. Both are built on the same base pill, and the expiry
 * callback passes unchanged to the countdown. A tag of another type, or one without a title,
 * leaves the wrapper empty.
 */
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { Spinner } from '@/components/animations';
import { palette } from '@/design-system/assets';
import { Box, type BoxProps, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { trackEvent } from '@/shell/reporting';
import { trackParamsOf } from '../../server-records';
import { SpokenText } from '../../spoken-text';
import { type SlotDetails, type Tracked, toVariant } from '../model';
import { Countdown } from './countdown';

/**
 * Narrows the tag union by its `__typename`, so `TagOf<'Basic'>` is the type of a
 * `ClassSlotDetailsBasicTag`.
 */
type TagOf<Kind extends string> = Extract<
  SlotDetails['tag'],
  { __typename: `ClassSlotDetails${Kind}Tag` }
>;
type Expiring = { onCountdownExpire: () => void };

/**
 * The props are spread last, so a caller can override each default here.
 */
const Pill = (props: BoxProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap="xxsmall"
    minHeight={32}
    ph="xsmall"
    pv="xxxsmall"
    bRadius="regular"
    {...props}
  />
);

export const OutlinedPill = (props: BoxProps) => (
  <Pill bg="white" borderWidth={1} borderColor="elements.lineAndBorders" {...props} />
);

function Flame() {
  // The fill finds its gradient by id. Ids in a browser belong to the whole page, so a fixed one
  // would clash when two flames are shown.
  const id = useId();
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#E5342B" />
          <Stop offset="1" stopColor="#FF9A2E" />
        </LinearGradient>
      </Defs>
      <Path
        fill={`url(#${id})`}
        d="M8.4.6c.3 2.2 1.5 3.3 2.7 4.5 1.2 1.3 2.4 2.7 2.4 4.9A5.5 5.5 0 0 1 2.5 10c0-1.7.7-3 1.8-4.1.2.9.6 1.6 1.3 2C5.4 5 6.3 2.2 8.4.6Z"
      />
    </Svg>
  );
}

function OutlinedTag({ icon, title }: TagOf<'Outlined'>) {
  // An icon variant of 'SUCCESS' becomes 'success' and colours the dot with
  // `feedback.success.dark`. An unknown name gives undefined, and then no dot is drawn.
  const variant = toVariant(icon?.variant);
  return (
    <OutlinedPill>
      {icon?.type === 'FIRE' && <Flame />}
      {icon?.type === 'DOT' && variant && (
        <Box w="xxsmall" h="xxsmall" bRadius="circle" bg={`feedback.${variant}.dark`} />
      )}
      <SpokenText as={Text.Overline} bold text={title} />
    </OutlinedPill>
  );
}

function StatusTag({
  icon,
  variant,
  title,
  countdownInSeconds,
  onCountdownExpire,
}: TagOf<'Basic'> & Expiring) {
  const ground = toVariant(variant);
  return (
    <Pill bg={ground && `feedback.${ground}.light`}>
      {icon?.type === 'LOADING' && (
        <Spinner testID="LoadingSpinner" size={16} color={palette.relax} />
      )}
      <Countdown
        title={title}
        countdownInSeconds={countdownInSeconds}
        onCountdownExpire={onCountdownExpire}
      />
    </Pill>
  );
}

export function ClassSlotDetailsTag({
  tag,
  defaultTrackData,
  onCountdownExpire,
}: Pick<SlotDetails, 'tag'> & Tracked & Expiring) {
  // While a countdown has seconds left the live region is off, so that its changes don't interrupt
  // a screen reader. A null or 0 countdown makes it polite. The pressable stays out of the focus
  // order because a press does nothing but tracking, where the tag's own parameters win over the
  // defaults.
  return (
    <Box
      alignItems="center"
      mt="small"
      mb="medium"
      ph="medium"
      accessibilityLiveRegion={
        tag && 'countdownInSeconds' in tag && tag.countdownInSeconds ? 'none' : 'polite'
      }
    >
      <Pressable
        testID="class-slot-details-tag"
        accessible={false}
        tabIndex={-1}
        onPress={() =>
          trackEvent('class_slot_details_tag_press', { ...defaultTrackData, ...trackParamsOf(tag) })
        }
      >
        {tag?.__typename === 'ClassSlotDetailsOutlinedTag' && tag.title && <OutlinedTag {...tag} />}
        {tag?.__typename === 'ClassSlotDetailsBasicTag' && tag.title && (
          <StatusTag {...tag} onCountdownExpire={onCountdownExpire} />
        )}
      </Pressable>
    </Box>
  );
}
