/*
 * Shows the address of a class on a card over a drawn street plan and lets the member open it in a
 * map app or copy it. A press is tracked, then waits for the device's answer about its map apps.
 * With at least one app the sheet of actions opens; with none the address is copied at once. The
 * address hook supplies the actions and the copying, while this component owns the sheet's ref and
 * tells its parent when the sheet opens and closes.
 */
import { useId, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import type { DynamicBottomSheetModalHandle } from '@/components/sheets';
import { TranslationText } from '@/components/texts';
import { Box, Text } from '@/design-system/kit';
import { errorReports } from '@/platform/error-reports';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { trackParamsOf, wordsOf } from '../../../server-records';
import type { Tracked } from '../../model';
import type { MapSectionFieldsFragment } from '../documents.generated';
import { getAddress, useAddressActionHandler } from './address-actions';
import { MapApplicationsHandlerBottomSheet } from './applications-sheet';
import { Pin, Streets } from './drawings';

interface MapSectionProps extends Tracked {
  section: MapSectionFieldsFragment;
  /**
   * Called with true just before the sheet opens and with false when it has been dismissed.
   */
  onMapsBottomSheetDismiss: (isOpen: boolean) => void;
}

export function ClassSlotDetailsMapSectionComponent({
  section,
  defaultTrackData,
  onMapsBottomSheetDismiss,
}: MapSectionProps) {
  const { title, subtitle, bottomSheetParams } = section;
  const { t } = useTranslation('booking');
  // The id keeps the test ids and the breadcrumb category apart if a page has several map
  // sections.
  const name = `class-slot-details.map-section-${useId()}`;
  const sheet = useRef<DynamicBottomSheetModalHandle>(null);
  const note = () =>
    errorReports.addBreadcrumb({
      category: name,
      message: '[Map Applications Bottom Sheet] copyAddress item pressed',
    });
  // Without sheet parameters the list of items is empty. No app is found then, and a press goes
  // straight to the copy action.
  const { enabledActions, hasApps, copy } = useAddressActionHandler({
    address: getAddress(bottomSheetParams?.items ?? []),
    // The copy action doesn't close the sheet itself, so that happens here.
    onCopyPress() {
      note();
      sheet.current?.dismissModal();
    },
  });

  async function press() {
    trackEvent('class_slot_details_map_press', { ...defaultTrackData, ...trackParamsOf(section) });
    // Leaves before the parent is told anything, because no sheet opens in this case and no
    // dismissal would follow to set it back to false.
    if (!(await hasApps())) return copy();
    onMapsBottomSheetDismiss(true);
    sheet.current?.presentModal();
  }

  function dismissed() {
    onMapsBottomSheetDismiss(false);
    note();
  }

  // The plan comes first so that the card is painted over it. The card's contents are hidden from
  // screen readers, as the pressable around them already speaks the title.
  return (
    <Box
      mh="medium"
      mb="large"
      minHeight={132}
      justifyContent="center"
      bRadius="regular"
      overflow="hidden"
    >
      <InaccessibleContainer style={StyleSheet.absoluteFill}>
        <Streets />
      </InaccessibleContainer>
      <Pressable
        testID={`${name}.container`}
        accessibilityRole="button"
        accessibilityLabel={wordsOf(t, title.accessibilityLabel ?? title.value)}
        accessibilityHint={wordsOf(t, title.accessibilityHint)}
        onPress={press}
        style={styles.card}
      >
        <Box
          aria-hidden
          flexDirection="row"
          alignItems="center"
          gap="xsmall"
          p="xsmall"
          bg="white"
          bRadius="small"
          borderWidth={1}
          borderColor="elements.lineAndBorders"
        >
          <Pin />
          <Box flex={1} testID={`${name}.accessible-container`}>
            <TranslationText
              as={Text.Body2}
              bold
              namespace="booking"
              numberOfLines={1}
              label={title.value}
            />
            <TranslationText
              as={Text.Body2}
              color="text.secondary"
              namespace="booking"
              numberOfLines={2}
              label={subtitle?.value}
            />
          </Box>
        </Box>
      </Pressable>
      <MapApplicationsHandlerBottomSheet
        bottomSheetRef={sheet}
        headerTitle={bottomSheetParams?.title}
        enabledActions={enabledActions}
        onDismiss={dismissed}
      />
    </Box>
  );
}

/**
 * The margin leaves a strip of the street plan visible around the card.
 */
const styles = StyleSheet.create({ card: { margin: 24, borderRadius: 12 } });
