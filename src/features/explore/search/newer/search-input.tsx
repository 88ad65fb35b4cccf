/*
 * Draws the search field in two forms with the same frame, icon and clear button. With a press
 * handler it is a button that shows the text, and without one it is a real text input. Sharing the
 * styles keeps both forms alike, which the transition between Explore and the search screen relies
 * on.
 */
import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { PressableOpacity } from '@/components/result-item';
import { icons, palette } from '@/design-system/assets';
import { Box, Icon, Text, useNivra } from '@/design-system/kit';
import { typography } from '@/design-system/kit/core';
import { useTranslation } from '@/shell/i18n';

interface SearchInputProps
  extends Pick<TextInputProps, 'onChangeText' | 'onSubmitEditing' | 'onFocus'> {
  /**
   * The parent owns the text. The field shows this value and reports changes, so a parent that
   * ignores them would block typing.
   */
  value: string;
  onClearText: () => void;
  inputRef?: Ref<TextInput>;
  /** Makes the field a button that never gets the keyboard. */
  onPress?: () => void;
}

/**
 * The remaining props go to the text input alone. In the button form the ref and these handlers
 * have no effect.
 */
export function SearchInput({ value, onClearText, inputRef, onPress, ...input }: SearchInputProps) {
  const { t } = useTranslation('explore_ux');
  const theme = useNivra();
  const placeholder = t('search_bar.placeholder');

  // The button's label joins its name and the text, as in "Search: yoga", and the filter drops an
  // empty text together with the colon. The search icon lies over the field, so it lets presses
  // through. The clear button is drawn last and beside the field, not inside it, so pressing it
  // does not also trigger the field's own press.
  return (
    <Box justifyContent="center">
      {onPress ? (
        <Box
          testID="explore.searchBar"
          accessibilityRole="button"
          accessibilityLabel={[t('accessibility.input_search'), value].filter(Boolean).join(': ')}
          onPress={onPress}
          justifyContent="center"
          style={styles.field}
        >
          <Text.Body1 numberOfLines={1}>{value || placeholder}</Text.Body1>
        </Box>
      ) : (
        <TextInput
          {...input}
          ref={inputRef}
          role="searchbox"
          accessibilityLabel={t('accessibility.search_autocomplete.title')}
          value={value}
          placeholder={placeholder}
          placeholderTextColor={palette.stamina}
          returnKeyType="search"
          autoCorrect={false}
          autoCapitalize="none"
          style={[styles.field, typography(theme, 'body1', {})]}
        />
      )}
      <Box position="absolute" left="small" pointerEvents="none">
        <Icon as={icons.Search} size="small" fill="secondary" />
      </Box>
      {value ? (
        <PressableOpacity
          accessibilityLabel={t('accessibility.search_autocomplete.clear_field')}
          style={styles.clear}
          onPress={onClearText}
        >
          <Icon as={icons.Close} size="small" fill="secondary" />
        </PressableOpacity>
      ) : null}
    </Box>
  );
}

/**
 * The radius of 24 is half the height of 48, which gives round ends. The side padding of 40 keeps
 * the text clear of the two icons, which are positioned absolutely and take no space themselves.
 */
const styles = StyleSheet.create({
  field: {
    height: 48,
    paddingHorizontal: 40,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: palette.light,
    backgroundColor: palette.white,
  },
  clear: {
    position: 'absolute',
    right: 0,
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
