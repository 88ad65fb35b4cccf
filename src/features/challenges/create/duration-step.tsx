/*
 * Lets the member set when a challenge starts and how long it lasts. DurationStep shows three
 * button-like fields and keeps in open which picker is up, so two can't be open together. A
 * picker's answer goes through choose, which closes it and hands the fields to change; the form
 * then works out the end date for a preset length. On each render periodFault judges the resulting
 * dates, and its message appears under the start or the end.
 */
import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { ModalBottomSheet } from '@/components/sheets';
import { type IconDrawing, icons } from '@/design-system/assets';
import { Box, Button, Icon, Text } from '@/design-system/kit';
import { DatePicker } from '@/platform/date-picker';
import { formatDate } from '@/shell/dates';
import {
  type Duration,
  MAX_DAYS_AHEAD,
  periodFault,
  type Settings,
  type StepProps,
  startOfToday,
} from './form';
import { StepTitle, useWizardText } from './step-pieces';

interface PickerWrapperProps {
  label: string;
  value: string;
  icon: IconDrawing;
  helperText?: string;
  error?: string;
  onPress: () => void;
}

/** A button that looks like a field and opens a picker. */
function PickerWrapper({ label, value, icon, helperText, error, onPress }: PickerWrapperProps) {
  // An error takes the helper text's place, so the field shows and announces one note at a time.
  const note = error ?? helperText;
  return (
    <Box gap="xxsmall">
      <Text.Body2 bold aria-hidden>
        {label}
      </Text.Body2>
      <Box
        accessibilityRole="button"
        accessibilityLabel={`${label}: ${value}`}
        accessibilityHint={note}
        onPress={onPress}
        flexDirection="row"
        alignItems="center"
        minHeight={52}
        ph="small"
        b="small"
        bc={error ? 'verve' : 'elements.selectionAndIcons'}
        bRadius="small"
      >
        <Text.Body1 flex={1}>{value}</Text.Body1>
        <Icon as={icon} size="medium" />
      </Box>
      {note ? (
        <Text.Caption color={error ? 'verve' : 'text.secondary'} accessibilityLiveRegion="polite">
          {note}
        </Text.Caption>
      ) : null}
    </Box>
  );
}

/**
 * Compares values, not positions: the row whose days equal durations[recommended] gets the suffix.
 * If the index points past the list nothing matches, and no row is marked.
 */
function useDurationText({ durations, recommended_duration_index: recommended }: Settings) {
  const text = useWizardText();
  return (days: Duration) => {
    if (days === 'custom') return text('step1.select_duration.custom');
    const words = text('step1.select_duration.options', { days });
    return days === durations[recommended]
      ? `${words} ${text('step1.select_duration.recommended')}`
      : words;
  };
}

interface DurationPickerProps {
  isVisible: boolean;
  duration: Duration;
  settings: Settings;
  /** Called with the highlighted row, however the sheet was closed. */
  onClose: (duration: Duration) => void;
}

function DurationPicker({ isVisible, duration, settings, onClose }: DurationPickerProps) {
  const text = useWizardText();
  const formatDurationText = useDurationText(settings);
  const [pressed, setPressed] = useState<Duration>();
  // A row pressed in the open sheet counts before the form's value, and the form learns of it when
  // the sheet closes.
  const highlighted = pressed ?? duration;
  const entries: Duration[] = [...settings.durations, 'custom'];

  function close() {
    onClose(highlighted);
    // Without this reset the next opening would highlight the last press even if the form's
    // duration has changed since, for example to custom by a picked end date.
    setPressed(undefined);
  }

  return (
    <ModalBottomSheet
      isVisible={isVisible}
      size="regular"
      headerTitle={text('step1.select_duration.title')}
      onClose={close}
    >
      <ScrollView accessibilityRole="radiogroup">
        {entries.map((entry) => (
          <Box
            key={entry}
            accessibilityRole="radio"
            accessibilityState={{ checked: entry === highlighted }}
            onPress={() => setPressed(entry)}
            flexDirection="row"
            alignItems="center"
            minHeight={60}
            ph="medium"
          >
            <Text.Body1 bold flex={1} color={entry === highlighted ? 'primary' : undefined}>
              {formatDurationText(entry)}
            </Text.Body1>
            {entry === highlighted && <Icon as={icons.Check} size="medium" fill="primary" />}
          </Box>
        ))}
      </ScrollView>
      <Box p="medium">
        <Button full onPress={close}>
          {text('step1.select_duration.cta')}
        </Button>
      </Box>
    </ModalBottomSheet>
  );
}

export function DurationStep({ formData, change, settings }: StepProps) {
  const text = useWizardText();
  const formatDurationText = useDurationText(settings);
  const [open, setOpen] = useState<'duration' | 'start' | 'end'>();
  const { duration, startDate, endDate } = formData;
  const days = settings.maximum_custom_duration;
  // The pickers limit the dates, but a fault can still arise between fields: with a custom
  // duration the end stays where it is when the start moves past it.
  const fault = periodFault(formData, days);
  const error = fault && text(`step1.error.${fault}`, { days, days_ahead: MAX_DAYS_AHEAD });
  // A fault of the start goes under the start field; end_before_start and too_long go under the
  // end field.
  const isStartWrong = fault === 'start_out_of_range';
  const today = startOfToday();

  // Closes whichever picker is open and changes the form. Choosing custom keeps the current end
  // date, while a preset of 7 days from 21 March moves it to 27 March.
  const choose: StepProps['change'] = (fields) => {
    setOpen(undefined);
    change(fields);
  };
  const picker = {
    confirmText: text('step1.date.confirm'),
    cancelText: text('step1.date.cancel'),
    onCancel: () => setOpen(undefined),
  };

  // An end picked by hand also sets the duration to custom; with a preset, withChanges would
  // compute the end anew and drop the picked date. The end's lower bound is the end of the start
  // day, because a custom end equal to the start counts as end_before_start. The first and last
  // day are both included, hence days - 1: with 30 days from 21 March, the last choice is 19
  // April.
  return (
    <>
      <StepTitle>{text('step1.step_title')}</StepTitle>
      <PickerWrapper
        label={text('step1.duration.label')}
        value={formatDurationText(duration)}
        icon={open === 'duration' ? icons.ChevronUp : icons.ChevronDown}
        helperText={
          duration === 'custom' ? text('step1.duration.helper.custom', { days }) : undefined
        }
        onPress={() => setOpen('duration')}
      />
      <PickerWrapper
        label={text('step1.start_date.label')}
        value={formatDate(startDate, 'P')}
        icon={icons.Booking}
        error={isStartWrong ? error : undefined}
        onPress={() => setOpen('start')}
      />
      <PickerWrapper
        label={text('step1.end_date.label')}
        value={formatDate(endDate, 'P')}
        icon={icons.Booking}
        error={isStartWrong ? undefined : error}
        onPress={() => setOpen('end')}
      />
      <DurationPicker
        isVisible={open === 'duration'}
        {...{ duration, settings }}
        onClose={(chosen) => choose({ duration: chosen })}
      />
      <DatePicker
        {...picker}
        open={open === 'start'}
        title={text('step1.start_date.label')}
        date={startDate}
        minimumDate={today}
        maximumDate={addDays(today, MAX_DAYS_AHEAD)}
        onConfirm={(date) => choose({ startDate: date })}
      />
      <DatePicker
        {...picker}
        open={open === 'end'}
        title={text('step1.end_date.label')}
        date={endDate}
        minimumDate={endOfDay(startDate)}
        maximumDate={addDays(endOfDay(startDate), days - 1)}
        onConfirm={(date) => choose({ endDate: date, duration: 'custom' })}
      />
    </>
  );
}
