/*
 * Draws the options as a list that does not scroll by itself, with one pressable row for each. The
 * list hands every row its position, counted from 1, and the total. The row uses both for its
 * spoken label and to leave out the line below the last row.
 */
import { icons } from '@/design-system/assets';
import { Box, type Color, Icon, List, Text } from '@/design-system/kit';
import { os } from '@/platform/os';
import { Pressable } from '@/platform/press-guard';
import { type TextOptions, useTranslation } from '@/shell/i18n';

export interface ClickableRowOption {
  /** Also used as the row's key, so titles must be unique in the list. */
  title: string;
  subtitle: string;
  /**
   * Without it the row is disabled and shows no chevron.
   */
  onPress?: () => void;
  color?: Color;
  /** Tells the position of the row in the list. */
  accessibilityButtonLabel?: { key: string; params?: TextOptions | null };
}

interface RowProps {
  option: ClickableRowOption;
  position: number;
  total: number;
}

/**
 * Screen readers get one label for the whole row: place, title and subtitle joined by ". ", with
 * empty parts left out.
 */
function Row({ option, position, total }: RowProps) {
  const { title, subtitle, onPress, color, accessibilityButtonLabel: place } = option;
  // A hook must run on every render, so a namespace is passed even when the option has no place
  // text.
  const { t } = useTranslation(place?.params?.ns ?? 'code_cross');
  // The two counts are spread last and win over equal names in the option's own params. The second
  // of three rows gets 2 and 3.
  const placeText =
    place && t(place.key, { ...place.params, current_item: position, total_items: total });

  return (
    <Box
      as={Pressable}
      accessible
      accessibilityRole="button"
      accessibilityLabel={[placeText, title, subtitle].filter(Boolean).join('. ')}
      disabled={!onPress}
      onPress={onPress}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        ph="large"
        pv="medium"
        borderBottomWidth={position < total ? 1 : 0}
        bc="clear"
      >
        <Box flex={1}>
          <Text bold color={color} numberOfLines={2}>
            {title}
          </Text>
          <Text.Caption color="deep" mt="xxxsmall" numberOfLines={2}>
            {subtitle}
          </Text.Caption>
        </Box>
        {onPress && (
          <Box aria-hidden ml="large">
            <Icon
              as={icons.ChevronRight}
              size="large"
              fill="staminaNew"
              testID="ClickableRow-ChevronRight-icon"
            />
          </Box>
        )}
      </Box>
    </Box>
  );
}

/** A short list of links to further pages. */
export function ClickableRow({ options }: { options: readonly ClickableRowOption[] }) {
  // On iOS an accessible parent hides its children from the screen reader, so the list itself is
  // marked accessible on Android alone.
  return (
    <List
      accessible={os === 'android'}
      accessibilityRole="list"
      data={options}
      keyExtractor={({ title }) => title}
      renderItem={({ item, index }) => (
        <Row option={item} position={index + 1} total={options.length} />
      )}
      scrollEnabled={false}
    />
  );
}
