/*
 * Fills the general result card with the lines of a class: activities, first instructor, hour,
 * free spots and an optional tag. Missing values need no tests here, because each line draws
 * nothing without its data.
 */
import { Box } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { namesOf } from './names';
import { DISABLED_OPACITY } from './result';
import { ResultItem, type ResultItemProps } from './result-item';

interface PartnerItemProps extends Omit<ResultItemProps, 'onPress' | 'children'> {
  activities?: unknown;
  activitiesLimit?: number;
  instructors?: unknown;
  formattedHour?: string | null;
  availableSpots?: number | null;
  isDisabled?: boolean | null;
  featureTag?: {
    translationKey?: string | null;
    primaryColor?: string | null;
    parameter?: string | null;
  } | null;
  onPress?: (slot: PartnerItemProps) => void;
}

/** A class on a partner's schedule. */
export function PartnerItem(props: PartnerItemProps) {
  const { t } = useTranslation('class_schedule');
  const { featureTag, onPress } = props;
  // The card dims its own title block but not its children, so the lines are dimmed here; the tag
  // stands outside that box and keeps full strength.
  const disabled = Boolean(props.isDisabled);

  // `onPress` must follow the spread: it replaces the caller's handler with one that hands back
  // all the props as the pressed slot.
  return (
    <ResultItem {...props} disabled={disabled} onPress={() => onPress?.(props)}>
      <Box opacity={disabled ? DISABLED_OPACITY : 1} gap={2}>
        <ResultItem.Activities data={props.activities} limit={props.activitiesLimit} />
        <ResultItem.Entrances instructor={namesOf(props.instructors)[0]} />
        <ResultItem.Entrances schedule={props.formattedHour} />
        <ResultItem.Spots availableSpots={props.availableSpots} />
      </Box>
      {featureTag && (
        <ResultItem.Tag variant={featureTag.primaryColor}>
          {t(featureTag.translationKey ?? '', { planName: featureTag.parameter })}
        </ResultItem.Tag>
      )}
    </ResultItem>
  );
}
