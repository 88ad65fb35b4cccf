/*
 * Provides the parts of the activities sheet: chips, titled sections, a horizontal strip and the
 * modal around them. It holds no selection itself; the caller passes the chips in as children and
 * learns of clearing, submitting and closing through callbacks. The sections scroll, while the
 * strip and the button stay below them in view.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type ViewProps } from 'react-native';
import { ModalBottomSheet } from '@/components/sheets';
import { Box, Button, Chips, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import type { Activity } from '../../state/filter-model/types';
import { TRACK_EVENT } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import type { PillProps } from './pill-row';
import { SheetBody } from './sheet-parts';

/**
 * What a caller may set for screen readers on a group of chips.
 */
type Spoken = Pick<ViewProps, 'accessibilityLabel' | 'accessibilityRole'>;

/**
 * As a checkbox, the chip is announced as checked or not, so `selected` is unset in its state. The
 * caller's properties come last and can replace these defaults.
 */
export function ActivityItem({ activity, ...chip }: PillProps & { activity: Activity }) {
  return (
    <Chips
      accessibilityRole="checkbox"
      accessibilityLabel={activity.name}
      accessibilityState={{ checked: chip.selected, selected: undefined }}
      {...chip}
    >
      {activity.name}
    </Chips>
  );
}

interface SectionProps extends Spoken {
  title: string;
  first?: boolean;
  children: ReactNode;
}

/**
 * The spoken properties go to the group of chips, not to the title, which is read on its own. The
 * first section gets a larger top margin.
 */
export function ActivitiesSection({ title, first, children, ...spoken }: SectionProps) {
  return (
    <Box ph="medium" mt={first ? 'large' : 'small'}>
      <Text.Body1 bold accessible mb="small">
        {title}
      </Text.Body1>
      <Box flexDirection="row" flexWrap="wrap" mb="xsmall" style={styles.lines} {...spoken}>
        {children}
      </Box>
    </Box>
  );
}

/**
 * The children arrive through the spread, which also lets the caller's label and role through.
 */
export function ActivitiesCarousel(props: Spoken & { children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      testID="chosen-activities"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
      {...props}
    />
  );
}

interface ActivitiesModalProps {
  isVisible: boolean;
  title: string;
  hasSelectedActivities: boolean;
  /**
   * Independent of `hasSelectedActivities`: the caller decides when the button works, and
   * `submitHint` can tell screen readers more.
   */
  disableSubmit: boolean;
  submitHint?: string;
  /** The selected activities, shown above the button. */
  carousel: ReactNode;
  /** The sections of the sheet. */
  children: ReactNode;
  onClear: () => void;
  onSubmit: () => void;
  onClose: () => void;
}

export function ActivitiesModal(props: ActivitiesModalProps) {
  const { isVisible, title, hasSelectedActivities, carousel, onClear, onClose, children } = props;
  const { t } = useTranslation('explore_ux');
  const { trackEvent } = useTrackEvent();

  function clearActivities() {
    // The header's icon can be pressed even with nothing selected. Such a press is neither tracked
    // nor passed on.
    if (!hasSelectedActivities) return;
    trackEvent({ name: TRACK_EVENT.MODAL_FILTERS_DELETED, args: { label: 'activities' } });
    onClear();
  }

  // The left icon and the sheet's own closing both lead to `onClose`, which doesn't submit.
  return (
    <ModalBottomSheet
      size="tall"
      isVisible={isVisible}
      headerTitle={title}
      onPressLeftIcon={onClose}
      onPressRightIcon={clearActivities}
      onClose={onClose}
    >
      <SheetBody>
        <ScrollView showsVerticalScrollIndicator={false}>{children}</ScrollView>
        <Box bg="white" pt="xxsmall" pb="medium" style={styles.bottomContainer}>
          {carousel}
          <Box ph="medium" mt="xxsmall">
            <Button
              full
              disabled={props.disableSubmit}
              accessibilityHint={props.submitHint}
              onPress={props.onSubmit}
            >
              {t('filter_activities.apply')}
            </Button>
          </Box>
        </Box>
      </SheetBody>
    </ModalBottomSheet>
  );
}

/**
 * The negative offset throws the shadow upwards, onto the sections that scroll behind the bottom
 * part.
 */
const styles = StyleSheet.create({
  lines: { rowGap: 12 },
  strip: { paddingLeft: 20, paddingRight: 12, paddingVertical: 6 },
  bottomContainer: { boxShadow: '0 -8px 12px -6px rgba(0, 0, 0, 0.1)' },
});
