/*
 * Draws a story widget as a large or a small card in which one story at a time is shown. The
 * parent owns activeIndex: it selects the picture that is faded in, the headline and the running
 * progress bar, whose timer calls handleNext to ask for the next story. The pictures and bars of
 * all stories are mounted at once, so a change of story just switches their state. A press on the
 * card and one on the button, which large cards alone can have, go to separate handlers.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { RemoteImage } from '@/components/media';
import { WidgetImage } from '@/components/result-item';
import { keyedWordsOf } from '@/components/texts';
import { icons } from '@/design-system/assets';
import { Box, Button, Icon, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import type { ItemOf, WidgetProps } from '../types';
import { ProgressBar } from './progress-bar';

const FADE_MS = 250;
/**
 * Black at the given opacity: shade(0.45) gives 'rgba(0, 0, 0, 0.45)'.
 */
const shade = (opacity: number) => `rgba(0, 0, 0, ${opacity})`;

// The heights. The pictures are wide, so a higher card would show only a blurred part of their
// middle.
const looks = {
  large: { card: { height: 455 }, picture: 232, padding: 'medium', icon: 48 },
  small: {
    card: { height: 172, mh: 'xsmall', bRadius: 12, elevation: 'large' },
    picture: 172,
    padding: 'small',
    icon: 32,
  },
} as const;

/**
 * The headline of a large card. On the smallest phones the map button lies over its right end, so
 * there it is smaller, and ends earlier.
 */
const NARROW = 360;
/**
 * A window width of 359 gets the narrow set and 360 the usual one. The component and its limits
 * stay together, because the smaller headline may take one line more.
 */
const headlines = {
  narrow: { as: Text.H5, maxWidth: 224, numberOfLines: 3 },
  usual: { as: Text.H4, maxWidth: 312, numberOfLines: 2 },
};

interface Props {
  widget: WidgetProps;
  stories: NonNullable<ItemOf<'ExploreWidgetStoryV2'>['content']>;
  activeIndex: number;
  /**
   * Puts the button into its loading state and changes its test id.
   */
  isActivating: boolean;
  /**
   * Called by the running progress bar when its time is up.
   */
  handleNext: () => void;
  onPress: () => void;
  onButtonPress: () => void;
}

function StoryImage({ uri, isActive }: { uri: string | null; isActive: boolean }) {
  // The outgoing picture fades to 0 while the incoming one fades to 1 over the same 250 ms, so
  // they cross.
  const fade = useAnimatedStyle(() => ({
    opacity: withTiming(isActive ? 1 : 0, { duration: FADE_MS }),
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, fade]}>
      <RemoteImage uri={uri} flex={1} />
    </Animated.View>
  );
}

/** Darkens the picture so that white texts are readable. */
function Shading({ isSmall }: { isSmall: boolean }) {
  if (!isSmall) {
    // The dark part ends at a quarter of the picture, 58 of 232, and so lies at the top, under the
    // progress bars.
    return (
      <LinearGradient
        colors={[shade(0.45), shade(0)]}
        locations={[0, 0.25]}
        style={StyleSheet.absoluteFill}
      />
    );
  }
  // The two gradients add up: the first darkens the top and the bottom, the second the left side,
  // where the texts start. In the top left corner 0.35 and 0.55 give 1 - 0.65 * 0.45, about 0.71.
  return (
    <>
      <LinearGradient
        colors={[shade(0.35), shade(0), shade(0.05), shade(0.75)]}
        locations={[0, 0.15, 0.2, 1]}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient
        colors={[shade(0.55), shade(0)]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    </>
  );
}

export function StoryCard({ widget, stories, activeIndex, isActivating, ...on }: Props) {
  const { t } = useTranslation('explore_ux');
  const isSmall = Boolean(widget.collapse);
  const cardType = isSmall ? 'small' : 'large';
  const look = looks[cardType];
  const title = t(widget.title ?? '');
  const isNarrow = useWindowDimensions().width < NARROW;
  // Splits the component from its limits, which are then spread onto it as properties.
  const { as: Headline, ...size } = headlines[isNarrow ? 'narrow' : 'usual'];
  // Without a story at this index, an empty key is translated instead of failing on undefined.
  const headline = t(stories[activeIndex]?.name ?? '');

  // The pressable fills the card behind the content, so the content must let touches through: none
  // for texts and bars, and box-none for the boxes around the button, which itself stays
  // pressable. Without these settings a press on a text wouldn't reach the card. On a large card
  // the picture takes 232 of the 455 in height and the background colour shows below it; on a
  // small one it fills all 172.
  return (
    <Box bg="stamina" overflow="hidden" {...look.card}>
      <Pressable
        testID="StoryGestureHandler"
        accessibilityRole="button"
        accessibilityLabel={title}
        onPress={on.onPress}
        style={StyleSheet.absoluteFill}
      >
        <Box height={look.picture} pointerEvents="none">
          {stories.map(({ id, url, collapsedUrl }, index) => (
            <StoryImage
              key={id}
              uri={isSmall ? collapsedUrl : url}
              isActive={index === activeIndex}
            />
          ))}
          <Shading isSmall={isSmall} />
        </Box>
      </Pressable>

      <Box flex={1} p={look.padding} gap={look.padding} pointerEvents="box-none">
        <Box flex={1} justifyContent="space-between" pointerEvents="none">
          <Box flexDirection="row" gap={isSmall ? 'xxxsmall' : 'xxsmall'}>
            {stories.map(({ id }, index) => (
              <ProgressBar
                key={id}
                {...{ index, activeIndex, cardType }}
                handleNext={on.handleNext}
              />
            ))}
          </Box>
          {isSmall ? (
            <Text.Small inverted fontWeight="medium" width="70%" numberOfLines={3}>
              {headline}
            </Text.Small>
          ) : (
            <Headline inverted bold {...size}>
              {headline}
            </Headline>
          )}
        </Box>
        <Box gap="xsmall" pointerEvents="box-none">
          <Box flexDirection="row" alignItems="center" gap="xsmall" pointerEvents="none">
            <WidgetImage
              size={look.icon}
              variant="square"
              source={{ uri: widget.icon }}
              borderWidth={1}
              borderColor="deep"
            />
            <Box flex={1}>
              <Text.Body2 inverted bold numberOfLines={1}>
                {title}
              </Text.Body2>
              {!isSmall && (
                <Text.Caption color="light" numberOfLines={2}>
                  {t(widget.description ?? '')}
                </Text.Caption>
              )}
            </Box>
            {isSmall && <Icon as={icons.ArrowRight} size="medium" fill="white" />}
          </Box>
          {!isSmall && widget.ctaButton?.label && (
            <Button
              small
              alignSelf="flex-start"
              inverted
              testID={isActivating ? 'loading-button' : 'story-button'}
              loading={isActivating}
              onPress={on.onButtonPress}
            >
              {keyedWordsOf(t, widget.ctaButton.label)}
            </Button>
          )}
        </Box>
      </Box>
    </Box>
  );
}
