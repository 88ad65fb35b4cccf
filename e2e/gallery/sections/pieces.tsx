/*
 * Shows assorted app components: waiting signs, links in text, remote images, a bar chart and
 * several things to press. Pictures are data URIs, so these sections need no network for them.
 * Where a press matters its result is made visible, as a caption, a recoloured bar or an opened
 * snack bar.
 */
import { useRef, useState } from 'react';
import { LoadingDots, Shimmer, Spinner } from '@/components/animations';
import { BarChart, ChartLabel, ChartLine } from '@/components/charts';
import { HyperLink } from '@/components/links';
import { RemoteImage } from '@/components/media';
import { TranslationAccessibleText } from '@/components/texts';
import { SnackbarArea } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import {
  Avatar,
  Box,
  Button,
  Chips,
  Icon,
  Skeleton,
  Snackbar,
  type SnackbarHandle,
  Text,
} from '@/design-system/kit';
import { onStage } from './stage';

export const WaitingSigns = () => (
  <Box gap="small">
    <Box flexDirection="row" alignItems="center" gap="large">
      <Spinner />
      <LoadingDots />
      <Skeleton type="text" />
      <Avatar />
      <Avatar.Circle />
    </Box>
    <Shimmer height={56} />
  </Box>
);

/**
 * The first text hands what its handler receives to setPressed, and the caption prints it. The
 * second has null for a handler and a linkText that returns '9 March' whatever it is given, so it
 * never changes the caption.
 */
export function TextsWithLinks() {
  const [pressed, setPressed] = useState('Nothing');
  return (
    <Box gap="xsmall">
      <HyperLink onPress={setPressed}>
        Book at studio-norte.com/classes, or write to hello@studio-norte.com.
      </HyperLink>
      <HyperLink
        as={Text.Body2}
        onPress={null}
        linkText={() => '9 March'}
        linkStyle={{ fontWeight: '700' }}
      >
        {'The challenge starts on //bold.message.'}
      </HyperLink>
      <Text.Caption testID="link-pressed">{pressed}</Text.Caption>
    </Box>
  );
}

/**
 * The markup must be encoded: a bare # in its colours would start a URL fragment and cut the
 * picture short.
 */
const SUN = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 12 9"><path fill="#6B3BE8" d="M0 0h12v9H0z"/><circle cx="6" cy="4" r="2" fill="#D3FF60"/></svg>',
)}`;

/**
 * Two tiles load the same picture, one of them in grey. The third has data that is no PNG, so
 * decoding fails without a request and the fallback has its turn.
 */
export function RemoteImages() {
  const tile = { flex: 1, height: 96, bRadius: 'regular', bg: 'lightest' } as const;
  return (
    <Box flexDirection="row" gap="xsmall">
      <RemoteImage {...tile} uri={SUN} priority="high" accessibilityLabel="Sun" />
      <RemoteImage {...tile} uri={SUN} grayscale />
      <RemoteImage
        {...tile}
        uri="data:image/png,broken"
        fallback={<Icon as={icons.Building} fill="medium" testID="no-picture" />}
      />
    </Box>
  );
}

/**
 * One value per hour: slot 0 is 5:00 and slot 17 is 22:00. The highest value, 10, is also the top
 * of the chart's y domain.
 */
const ATTENDANCE = [2, 5, 8, 6, 4, 3, 4, 6, 5, 3, 3, 5, 8, 10, 9, 6, 3, 1];

export function Charts() {
  // Holds an hour, the x of a bar, not an index: 18 is slot 13, whose value is 10.
  const [selected, setSelected] = useState(18);
  // The x domain reaches half an hour beyond the first and last bar, so both fit in whole. In the
  // render callbacks x and y are functions from data to positions, whereas 350, 16 and 12 are
  // positions already: hour labels sit 16 below the zero line and the selected hour at 12, both
  // within the paddings of 28.
  return (
    <BarChart
      width={350}
      height={170}
      padding={{ top: 28, bottom: 28 }}
      domain={{ x: [4.5, 22.5], y: [0, 10] }}
      barWidth={15}
      bars={ATTENDANCE.map((y, slot) => ({
        x: slot + 5,
        y,
        color: slot + 5 === selected ? 'stamina' : 'relaxNew',
      }))}
      onPressBar={({ x }) => setSelected(x)}
      renderAxes={({ x, y }) => (
        <>
          {[0, 5, 10].map((level) => (
            <ChartLine key={level} x={[0, 350]} y={[y(level), y(level)]} />
          ))}
          {[6, 9, 12, 15, 18, 21].map((hour) => (
            <ChartLabel key={hour} x={x(hour)} y={y(0) + 16}>
              <Text.Caption color="text.secondary">{`${hour}:00`}</Text.Caption>
            </ChartLabel>
          ))}
        </>
      )}
      renderLabels={({ x }) => (
        <ChartLabel x={x(selected)} y={12}>
          <Text.Caption bold>{`${selected}:00`}</Text.Caption>
        </ChartLabel>
      )}
    />
  );
}

/** Every control opens the snack bar at the lower edge. */
export const Presses = onStage(() => {
  const snackbar = useRef<SnackbarHandle>(null);
  // Reads the ref at the time of the press, since it is still null while the first render runs.
  const open = () => snackbar.current?.open();
  return (
    <Box height={260} p="small" gap="xsmall" bg="clear" bRadius="regular" alignItems="flex-start">
      <TranslationAccessibleText
        as={Button}
        small
        label={{ __typename: 'Label', value: 'Copy' }}
        accessibilityLabel={{ __typename: 'Label', value: 'Copy the address' }}
        accessibilityRole="button"
        accessibilityState={{ expanded: false }}
        onPress={open}
      />
      <Box role="button" p="small" bg="lightNew" bRadius="regular" onPress={open}>
        <Text.Body2>A box</Text.Body2>
      </Box>
      <Chips disabled onPress={open}>
        Greyed
      </Chips>
      <SnackbarArea>
        <Snackbar ref={snackbar} message="Address copied" duration="indefinite" />
      </SnackbarArea>
    </Box>
  );
});
