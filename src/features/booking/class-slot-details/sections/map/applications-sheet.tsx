/*
 * A bottom sheet that lists the given address actions below a title. It holds no state of its own:
 * the owner opens and closes it through the ref and hears of its closing through `onDismiss`. A
 * press on a row only runs that action's `onPress`, so an action that should close the sheet has
 * to do so itself.
 */
import { Fragment, type RefObject } from 'react';
import type { DynamicBottomSheetModalHandle } from '@/components/sheets';
import { findIcon } from '@/design-system/assets';
import { Box, Divider, Icon, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { ownWordsOf, wordsOf } from '../../../server-records';
import { type ServerLabel, SpokenText } from '../../../spoken-text';
import { SlotSheet } from '../../slot-sheet';
import type { AddressAction } from './address-actions';

interface SheetProps {
  bottomSheetRef: RefObject<DynamicBottomSheetModalHandle | null>;
  headerTitle?: ServerLabel | null;
  /**
   * The keys must be unique, as they identify the rows for React.
   */
  enabledActions: readonly AddressAction[];
  onDismiss: () => void;
}

export function MapApplicationsHandlerBottomSheet({
  bottomSheetRef,
  headerTitle,
  enabledActions,
  onDismiss,
}: SheetProps) {
  // The fallback namespace serves the sheet's own words and the actions' labels alike, since both
  // are translated with this `t`.
  const { t } = useTranslation(['booking', 'explore_ux'], { nsMode: 'fallback' });
  // The group is announced with the number of actions, so two map apps and the copy action are
  // read as a list of 3.
  return (
    <SlotSheet
      sheetRef={bottomSheetRef}
      testID="addressActionsList"
      close={{ testID: 'addressAccessibilityBackButton', label: t('accessibility.back_button') }}
      onDismiss={onDismiss}
    >
      <SpokenText
        as={Text.Body2}
        accessibilityRole="header"
        bold
        textAlign="center"
        numberOfLines={1}
        m="small"
        text={headerTitle}
      />
      <Box
        role="group"
        accessibilityLabel={t('accessibility.list_items', { quantity: enabledActions.length })}
      >
        {enabledActions.map(({ key, label, icon, onPress }) => {
          // An action whose icon has no drawing still gets its row, with words alone.
          const drawing = findIcon(icon);
          return (
            <Fragment key={key}>
              <Divider />
              <Pressable
                accessibilityRole="button"
                accessibilityHint={wordsOf(t, label.accessibilityHint)}
                onPress={onPress}
              >
                <Box flexDirection="row" alignItems="center" gap="small" p="medium">
                  {drawing && <Icon as={drawing} size="medium" fill="secondary" />}
                  <Text.Body2 bold flex={1}>
                    {ownWordsOf(t, label.value)}
                  </Text.Body2>
                </Box>
              </Pressable>
            </Fragment>
          );
        })}
      </Box>
    </SlotSheet>
  );
}
