/*
 * Draws a search field with an animated back button and a clear button. The text belongs to the
 * caller: typing and clearing go out through `onChangeText` and return as `inputValue`, while only
 * the focus look is state of its own. Submitting cleans the text before handing it on. Going back,
 * by the button or by the system, also runs the whole clearing path, so the caller hears about an
 * empty search as well.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import Animated, { FadeIn, FadeOut, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { BackButton } from '@/components/modal-header';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Icon, resolveColor, useNivra } from '@/design-system/kit';
import { typography } from '@/design-system/kit/core';
import { accessibility } from '@/platform/accessibility';
import { os } from '@/platform/os';
import { Pressable } from '@/platform/press-guard';
import { ANIMATION_DURATION } from '@/shell/constants';
import { useTranslation } from '@/shell/i18n';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';
import { useSystemBack } from './use-system-back';

const HEIGHT = 48;
/**
 * Leaves 12 beside the back button, which is 40 wide.
 */
const BACK_BUTTON_ROOM = 52;

/**
 * Runs of two or more whitespace characters become one space and the ends are trimmed, so "New
 * York  " becomes "New York".
 */
export const removeExtraSpaces = (text: string) => text.replace(/\s{2,}/g, ' ').trim();

/** The placeholder, the label and the hint are keys of "explore_ux". */
interface SearchHeaderProps extends Omit<TextInputProps, 'onSubmitEditing' | 'onFocus' | 'onBlur'> {
  inputValue?: string;
  /** Shows the bar as focused. To focus it, use `startWithKeyboardActive`. */
  autoFocus?: boolean;
  /**
   * Focuses the field after mounting, and again if it later turns from false to true.
   */
  startWithKeyboardActive?: boolean;
  /**
   * Takes precedence over `focusOnClear` if both are set.
   */
  dismissKeyboardOnClear?: boolean;
  focusOnClear?: boolean;
  shouldTrackGeoSearchEvent?: boolean;
  /**
   * Receives the cleaned text, and an empty one when the field is cleared.
   */
  onSubmitEditing?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /**
   * Runs last when clearing, after `onChangeText` and `onSubmitEditing`, and therefore also after
   * going back.
   */
  onClear?: () => void;
  /** Adds a back button. */
  onGoBack?: () => void;
}

/**
 * The outer view stays mounted without a button, so its width can shrink to 0 while the button
 * fades out. Without it the field beside it would jump.
 */
function BackArrow({ onPress }: { onPress?: () => void }) {
  const width = onPress ? BACK_BUTTON_ROOM : 0;
  const room = useAnimatedStyle(() => ({
    width: withTiming(width, { duration: ANIMATION_DURATION }),
  }));
  return (
    <Animated.View style={room}>
      {onPress && (
        <Animated.View
          entering={FadeIn.duration(ANIMATION_DURATION)}
          exiting={FadeOut.duration(ANIMATION_DURATION)}
          style={styles.back}
        >
          <BackButton onPress={onPress}>
            <Icon as={icons.ArrowLeft} size="large" fill="secondary" />
          </BackButton>
        </Animated.View>
      )}
    </Animated.View>
  );
}

/**
 * The callbacks are taken out by name because the remaining props are spread last onto the
 * `TextInput`. Left among them, `onFocus`, `onBlur` or `onSubmitEditing` would replace the
 * handlers that track events and keep the focus state. For the same reason a `style` from the
 * caller replaces the one set here.
 */
function Header({
  inputValue = '',
  placeholder = '',
  accessibilityLabel = '',
  accessibilityHint = '',
  autoFocus = false,
  startWithKeyboardActive = false,
  dismissKeyboardOnClear = false,
  focusOnClear = true,
  shouldTrackGeoSearchEvent = false,
  onChangeText,
  onSubmitEditing,
  onFocus,
  onBlur,
  onClear,
  onGoBack,
  ...field
}: SearchHeaderProps) {
  const { t } = useTranslation('explore_ux');
  const { trackEvent } = useTrackEvent();
  const theme = useNivra();
  const input = useRef<TextInput>(null);
  // `autoFocus` only seeds the look; real focus and blur events take over from there.
  const [isFocused, setFocused] = useState(autoFocus);

  useEffect(() => {
    if (startWithKeyboardActive) input.current?.focus();
  }, [startWithKeyboardActive]);

  function handleClear() {
    if (dismissKeyboardOnClear) {
      Keyboard.dismiss();
    } else if (focusOnClear) {
      // Set at once, so that the frame doesn't wait for the field's focus event.
      setFocused(true);
      input.current?.focus();
    }
    // `inputValue` still holds the text of this render, so the announcement can name what was
    // removed.
    accessibility.announce(
      t('accessibility.location.clear_field_annonce_response', { value: inputValue }),
    );
    onChangeText?.('');
    // Calls the prop directly instead of `submit`, so clearing never sends a search term event.
    onSubmitEditing?.('');
    onClear?.();
  }

  function goBack() {
    // The field loses focus before the caller leaves the search, and clearing comes last, so
    // `onGoBack` runs while the caller still holds the old text.
    input.current?.blur();
    onGoBack?.();
    handleClear();
  }
  // Without a back button and text there is nothing to go back to, so the key must keep its usual
  // effect.
  useSystemBack(onGoBack || inputValue ? goBack : undefined);

  function submit(typed: string) {
    const text = removeExtraSpaces(typed);
    onSubmitEditing?.(text);
    // The caller gets its text either way; the flag only decides whether the event is sent.
    if (!shouldTrackGeoSearchEvent) return;
    trackEvent({ name: TRACK_EVENT.GEO_SEARCHTERM_CLICKED, args: { search_term: text } });
  }

  // Text alone keeps the border visible after the focus is lost, whereas the raised shadow needs
  // focus.
  const isInUse = isFocused || inputValue !== '';
  return (
    <Box flexDirection="row" alignItems="center" height={HEIGHT}>
      <BackArrow onPress={onGoBack && goBack} />
      <Box
        flex={1}
        flexDirection="row"
        alignItems="center"
        height={HEIGHT}
        pl="small"
        b="small"
        bRadius="circle"
        bg="white"
        bc={isInUse ? 'elements.lineAndBorders' : 'lightest'}
        elevation={isFocused ? 4 : undefined}
        accessibilityLabel={t('accessibility.input_search')}
        importantForAccessibility="no"
      >
        <Icon as={icons.Search} size="medium" fill="secondary" />
        <TextInput
          ref={input}
          value={inputValue}
          role="searchbox"
          accessibilityLabel={t(accessibilityLabel || placeholder)}
          accessibilityHint={t(accessibilityHint)}
          placeholder={t(placeholder)}
          placeholderTextColor={resolveColor(theme, 'text.secondary')}
          returnKeyType="search"
          enablesReturnKeyAutomatically
          keyboardType={os === 'ios' ? 'web-search' : 'default'}
          style={[typography(theme, 'body1', {}), styles.field]}
          onChangeText={onChangeText}
          onSubmitEditing={({ nativeEvent }) => submit(nativeEvent.text)}
          onFocus={() => {
            // Also sent when the code focuses the field, as at the start or after clearing, not
            // just when the member taps it.
            trackEvent({ name: TRACK_EVENT.LOCATIONSHEET_SEARCHBAR_FOCUSED });
            setFocused(true);
            onFocus?.();
          }}
          onBlur={() => {
            setFocused(false);
            Keyboard.dismiss();
            onBlur?.();
          }}
          {...field}
        />
        {inputValue !== '' && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('accessibility.location.clear_field')}
            style={({ pressed }) => [styles.clear, pressed && styles.pressed]}
            onPress={handleClear}
          >
            <Icon as={icons.Close} size="medium" fill="secondary" />
          </Pressable>
        )}
      </Box>
    </Box>
  );
}

/** A search field as wide as its parent. The caller holds the text. */
export const SearchHeader = withNivraRebrandV3Theme(Header);

/**
 * `minWidth: 0` lets the field shrink in its row, so long text can't push the clear button out of
 * the frame.
 */
const styles = StyleSheet.create({
  back: { width: 40 },
  field: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    paddingHorizontal: 8,
    paddingVertical: 0,
    // The frame around the field shows the focus.
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  clear: { padding: 12, borderRadius: HEIGHT / 2 },
  pressed: { opacity: 0.8 },
});
