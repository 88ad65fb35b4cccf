/*
 * Lets the member pick a range of hours on a slider with two ends. Moving the slider changes a
 * draft, from which the dates in the title and the dates for onApply are both derived. The applied
 * span stays as it is until the button is pressed. Closing the sheet without that loses the draft,
 * since the next opening starts from `span` again.
 */
import { useWindowDimensions } from 'react-native';
import { ModalBottomSheet } from '@/components/sheets';
import { Box, Button, Slider, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import type { DateSpan } from '../../state/older/dates';
import { END_OF_DAY, getDatesFromRange, hoursOf, isRangeEqualToDefaultValue } from './hours';
import { SheetBody } from './sheet-parts';
import { useDraft } from './use-modal';

/**
 * Used for the padding and again in the slider's length, so the two stay in step.
 */
const HORIZONTAL_GAP = 20;
const SLIDER_MARK_SIZE = 24;

interface TimeRangeModalProps {
  isVisible: boolean;
  span: DateSpan;
  defaultSpan: DateSpan;
  format: (span: DateSpan) => string;
  onApply: (span: DateSpan, isDefault: boolean) => void;
  onReset?: () => void;
  onClose: () => void;
}

export function TimeRangeModal(props: TimeRangeModalProps) {
  const { isVisible, span, defaultSpan, format, onApply, onReset, onClose } = props;
  const { t } = useTranslation('explore_ux');
  const { width } = useWindowDimensions();
  // The hours of `span` are taken over when the sheet opens. A change of `span` while it is open
  // does not move the slider.
  const [hours, setHours] = useDraft(isVisible, hoursOf(span));
  // Compares the draft, not the applied span. It hides the reset button as soon as the slider is
  // back at the default, and goes along with onApply.
  const isDefault = isRangeEqualToDefaultValue(hours, defaultSpan);
  const chosen = getDatesFromRange(hours, span);

  // Calls the parent's onReset at once, but here it moves just the draft to the default. The sheet
  // stays open, and onApply still needs a press of the button.
  function reset() {
    onReset?.();
    setHours(hoursOf(defaultSpan));
  }

  // The slider takes its length as a number, so it is computed from the window: at a width of 390
  // it is 390 - 24 - 2 * 20 = 326. The 24 leaves room for half a mark at each end.
  return (
    <ModalBottomSheet
      size="small"
      isVisible={isVisible}
      headerTitle={t('filter_time.pick_a_range')}
      onPressRightIcon={isDefault ? undefined : reset}
      onClose={onClose}
    >
      <SheetBody>
        <Box flex={1} justifyContent="space-between" ph={HORIZONTAL_GAP} pt="xlarge" pb="medium">
          <Text.H5 bold textAlign="center" accessibilityLiveRegion="polite">
            {format(chosen)}
          </Text.H5>
          <Box height={SLIDER_MARK_SIZE} alignItems="center" justifyContent="center">
            <Slider
              min={0}
              max={END_OF_DAY}
              values={hours}
              sliderLength={width - SLIDER_MARK_SIZE - 2 * HORIZONTAL_GAP}
              accessibilityLabel={t('filter_time.pick_a_range')}
              onValuesChange={([start = 0, end = END_OF_DAY]) => setHours([start, end])}
            />
          </Box>
          <Button full onPress={() => onApply(chosen, isDefault)}>
            {t('filter_time.apply')}
          </Button>
        </Box>
      </SheetBody>
    </ModalBottomSheet>
  );
}
