/*
 * Shows the larger building blocks of a screen: headers, a scrolling page, sheets, photos,
 * expandable texts and clickable rows. The exported sections are wrapped in `onStage`, while
 * `Seen` and `LongText` are helpers used inside them. State stays within its section, and what
 * children report, such as a press, a measured height or coming into view, flows back through
 * callbacks. Sample texts, photos and header icons are shared between sections, so changing one
 * can alter several.
 */
import { type ReactNode, useRef, useState } from 'react';
import { LoadingButton } from '@/components/buttons';
import { ClickableRow } from '@/components/clickable-row';
import { ShowHide } from '@/components/expandable-text';
import { GradientHeader, type HeaderIconConfig, NavigationHeader } from '@/components/headers';
import { useInView } from '@/components/in-view';
import { Gallery, PictureCarousel } from '@/components/media';
import {
  DynamicBottomSheetModal,
  type DynamicBottomSheetModalHandle,
  ModalBottomSheet,
  type SheetSize,
} from '@/components/sheets';
import { TranslationText } from '@/components/texts';
import { icons, palette } from '@/design-system/assets';
import { Box, Button, Text } from '@/design-system/kit';
import { LiveScrollView, useLiveValue } from '@/platform/live-values';
import { onStage } from './stage';

const noop = () => {};

const words = {
  name: 'Ana',
  place: 'Studio Norte',
  cancellation: 'Late cancellation',
  dynamic: 'As high as its content',
  close: 'Got it',
  activate: 'Activate',
};

/**
 * The headers spread this object to override single fields, such as `disabled` or `bgColor`, so
 * the shared original stays unchanged.
 */
const share: HeaderIconConfig = {
  id: 'share',
  icon: icons.ShareAndroid,
  onPress: noop,
  title: 'Share',
};
const favorite: HeaderIconConfig = {
  id: 'favorite',
  icon: icons.Favorite,
  onPress: noop,
  title: 'Add to favorites',
};
const bell: HeaderIconConfig = {
  id: 'bell',
  icon: icons.Time,
  onPress: noop,
  title: 'Reminders',
  notificationBadge: true,
};

export const Headers = onStage(() => (
  <Box gap="small">
    <NavigationHeader title="Opening hours" />
    <NavigationHeader
      background="white"
      fixedHeaderTitle={<Text.Body1 bold>{words.name}</Text.Body1>}
    />
    <NavigationHeader
      background="sand"
      kestovaIcon={{ visible: true, size: 'xlarge' }}
      rightIcons={[bell, { ...share, disabled: true }]}
    />
    <NavigationHeader
      background="staminaNew"
      variant="white"
      title="A title that is too long for one line and goes on in a second one, and a third"
      titleVariant="white"
      leftIcons={[{ icon: icons.Close, bgColor: 'transparent', onPress: noop, title: 'Close' }]}
      rightIcons={[{ ...share, bgColor: 'rgba(255, 255, 255, 0.2)' }]}
    />
  </Box>
));

const PARAGRAPH =
  'Move the way you like: strength on the ground floor, a quiet pool upstairs and forty classes a week with coaches who know your name.';

/**
 * Turns to "Seen" when `useInView` calls back and never returns, since nothing sets the state to
 * false. It must get the same `offset` as the scroll view around it, because that is the value the
 * hook is given to follow.
 */
function Seen({ name, offset }: { name: string; offset: ReturnType<typeof useLiveValue<number>> }) {
  const [isSeen, setIsSeen] = useState(false);
  const [view] = useInView(offset, () => setIsSeen(true));
  return (
    <Box ref={view} p="medium" bg={isSeen ? 'successNew' : 'lightest'} testID={`seen-${name}`}>
      <Text.Caption>{isSeen ? 'Seen' : 'Not seen yet'}</Text.Caption>
    </Box>
  );
}

/**
 * One live value links the parts: `LiveScrollView` receives it along with both headers and both
 * `Seen` boxes. The page is 640 high and the filler 900, so the far box starts out of sight and
 * can be seen only after scrolling.
 */
export const ScrollingPage = onStage(() => {
  const offset = useLiveValue(0);
  return (
    <Box height={640} bg="white" overflow="hidden" testID="page">
      <GradientHeader
        scrollYSharedValue={offset}
        headerComponent={
          <NavigationHeader
            background="transparent"
            title="Studio Norte"
            titleVariant="stamina"
            numberOfLines={1}
            rightIcons={[share, favorite]}
            rightIconsCollapsible
            scrollYSharedValue={offset}
          />
        }
      />
      <LiveScrollView offset={offset} testID="page-scroll">
        <Box p="medium" gap="medium">
          <Text.Display3>{words.place}</Text.Display3>
          <Text.Body1 color="text.secondary">{PARAGRAPH}</Text.Body1>
          <Seen name="near" offset={offset} />
          <Box height={900} bg="clear" bRadius="regular" />
          <Seen name="far" offset={offset} />
        </Box>
      </LiveScrollView>
    </Box>
  );
});

const SIZES: readonly SheetSize[] = ['small', 'regular', 'large', 'xlarge', 'tall'];

/**
 * Holds two kinds of sheet that are controlled differently. `ModalBottomSheet` follows the state
 * `isVisible` and is shared by all sizes, whereas the dynamic one is opened and dismissed through
 * the handle in its ref. Choosing a plan only marks the row and leaves the sheet open. The
 * header's two icon handlers are given for the size `large` only.
 */
export const Sheets = onStage(() => {
  const [size, setSize] = useState<SheetSize>('regular');
  const [isVisible, setIsVisible] = useState(false);
  const [plan, setPlan] = useState('Basic');
  const dynamic = useRef<DynamicBottomSheetModalHandle>(null);
  const close = () => setIsVisible(false);
  // React applies both updates in one render when this runs from a press, so the sheet becomes
  // visible with the new size and not with the previous one.
  const open = (next: SheetSize) => {
    setSize(next);
    setIsVisible(true);
  };

  return (
    <Box gap="xsmall">
      {SIZES.map((name) => (
        <Button key={name} small onPress={() => open(name)}>
          {name}
        </Button>
      ))}
      <Button small secondary onPress={() => dynamic.current?.presentModal()}>
        {words.dynamic}
      </Button>
      <ModalBottomSheet
        isVisible={isVisible}
        size={size}
        onClose={close}
        headerTitle="Choose a plan"
        accessibilityLabel="Close the plans"
        onPressLeftIcon={size === 'large' ? close : undefined}
        onPressRightIcon={size === 'large' ? noop : undefined}
      >
        {['Basic', 'Silver', 'Gold'].map((name) => (
          <ModalBottomSheet.ListItem
            key={name}
            divided
            onPress={() => setPlan(name)}
            accessibilityRole="radio"
            accessibilityState={{ selected: name === plan }}
          >
            <Text.Body1 bold={name === plan}>{name}</Text.Body1>
          </ModalBottomSheet.ListItem>
        ))}
      </ModalBottomSheet>
      <DynamicBottomSheetModal ref={dynamic} testID="contact">
        <Box ph="medium" pb="large" gap="xsmall">
          <Text.H5 accessibilityRole="header">{words.cancellation}</Text.H5>
          <Text.Body1 color="text.secondary">{PARAGRAPH}</Text.Body1>
          <Button full onPress={() => dynamic.current?.dismissModal()}>
            {words.close}
          </Button>
        </Box>
      </DynamicBottomSheetModal>
    </Box>
  );
});

/**
 * Draws a picture as a data address, so no request is needed. The circle moves with the position,
 * which tells the photos apart: its centre goes from 2 for the first to 8 for the seventh, and
 * with radius 2 it stays inside the width of 12. Encoding is needed because a character such as #
 * would otherwise cut the address short.
 */
const photoOf = (color: string, position: number) => ({
  id: String(position),
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 12 9"><path fill="${color}" d="M0 0h12v9H0z"/><circle cx="${2 + position}" cy="4" r="2" fill="white"/></svg>`,
  )}`,
});

/**
 * `map` passes the colour and its index, which become the two parameters of `photoOf`. The ids are
 * thus "0" to "6" and unique.
 */
const photos = [
  palette.vibin,
  palette.energy,
  palette.hope,
  palette.relax,
  palette.uplift,
  palette.verve,
  palette.stamina,
].map(photoOf);

/**
 * A press in the carousel chooses the photo of the gallery below. The index is also the key, so a
 * different photo mounts a new `Gallery` that begins there, instead of relying on the mounted one
 * to follow the prop. Until the first press the index is undefined and the gallery begins at 0.
 * Pressing the same photo again keeps the key, and with it the mounted gallery.
 */
export const Photos = onStage(() => {
  const [index, setIndex] = useState<number>();
  return (
    <Box gap="small">
      <PictureCarousel photos={photos} onPress={(pressed) => setIndex(pressed.index)} />
      <Box height={420} bg="black" overflow="hidden">
        <Gallery key={index} index={index ?? 0} photos={photos} />
      </Box>
    </Box>
  );
});

/**
 * Covers the gallery with a single photo, where there is nothing to move on to.
 */
export const OnePhoto = onStage(() => (
  <Box height={420} bg="black" overflow="hidden">
    <Gallery index={0} photos={photos.slice(0, 1)} />
  </Box>
));

/** A button whose action never ends. */
export const Waiting = onStage(() => {
  // Only ever set to true, so after the press the loading button stays until the section is
  // mounted again.
  const [isWaiting, setIsWaiting] = useState(false);
  return (
    <Box testID="action">
      {isWaiting ? (
        <TranslationText
          as={LoadingButton}
          label={{ __typename: 'Label', value: words.activate }}
        />
      ) : (
        <Button onPress={() => setIsWaiting(true)}>{words.activate}</Button>
      )}
    </Box>
  );
});

/**
 * Measures its own text: `onLayout` stores the height, and the next render hands it to `ShowHide`
 * for comparison with the limit of 192. Before the first layout the height is undefined, so
 * `ShowHide` has to cope with that.
 */
function LongText({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState<number>();
  // Gives a translation key instead of finished text, so the wording is looked up elsewhere.
  const label = (key: string) => ({ __typename: 'Translation', key, namespace: 'partner_page' });
  return (
    <Box bg="white" p="medium">
      <ShowHide
        maxHeight={192}
        currentlyHeight={height}
        seeMoreMessageKey={label('show_more')}
        seeLessMessageKey={label('show_less')}
      >
        <Text.Body1 onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          {children}
        </Text.Body1>
      </ShowHide>
    </Box>
  );
}

/**
 * The same paragraph four times and once, so that a long and a short text meet the same limit.
 */
export const LongTexts = onStage(() => (
  <Box gap="small">
    <LongText>{PARAGRAPH.repeat(4)}</LongText>
    <LongText>{PARAGRAPH}</LongText>
  </Box>
));

/**
 * The last row has no `onPress` and sets a colour, which shows a row that only informs next to two
 * that can be pressed. The first one takes a whole paragraph as its subtitle to show how long text
 * fits.
 */
export const Rows = onStage(() => (
  <Box bg="white">
    <ClickableRow
      options={[
        { title: 'About', subtitle: PARAGRAPH, onPress: noop },
        { title: 'Your plan covers it', subtitle: 'Eight visits a month', onPress: noop },
        { title: 'Closed now', subtitle: 'Opens at 6:00', color: 'verve' },
      ]}
    />
  </Box>
));
