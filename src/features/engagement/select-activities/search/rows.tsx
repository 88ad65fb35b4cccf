/*
 * Draws the parts of the search list: a row with a checkbox, the line between rows, the loading
 * skeleton and the message for a search without matches. They keep no state. What is selected or
 * disabled comes in through props, and presses go back through callbacks.
 */
import { icons } from '@/design-system/assets';
import { Box, Button, Checkbox, Icon, Skeleton, Text, waiting } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import type { ActivityTag } from '../tags';

/**
 * The numbers serve as stable keys. Rows that do not fit are clipped by `overflow="hidden"` in the
 * skeleton.
 */
const PLACEHOLDERS = Array.from({ length: 15 }, (_, id) => id);

/**
 * Matching and sorting work on `value`, while selecting works on `tag`, so the choice does not
 * depend on the language.
 */
export interface ActivitySearchEntry {
  tag: ActivityTag;
  /** The name in the member's language. */
  value: string;
}

/**
 * The page disables a row when the limit is reached and the row is not selected, so selected ones
 * can still be unticked.
 */
interface ItemProps {
  item: ActivitySearchEntry;
  selected: boolean;
  disabled: boolean;
  toggleOption: (tag: ActivityTag) => void;
}

export function ActivitiesSearchItem({ item, selected, disabled, toggleOption }: ItemProps) {
  // The checkbox alone reacts to a press, not the text beside it. It repeats the name as its
  // label, so that a screen reader can tell the boxes apart. The height is fixed, so long names
  // are cut after two lines.
  return (
    <Box flexDirection="row" alignItems="center" gap="small" ph="medium" height={72}>
      <Text.Body2
        bold
        flex={1}
        numberOfLines={2}
        color={disabled ? 'text.disabled' : 'text.primary'}
      >
        {item.value}
      </Text.Body2>
      <Checkbox
        testID="ActivitiesSearchItem.Checkbox"
        accessibilityLabel={item.value}
        checked={selected}
        disabled={disabled}
        onPress={() => toggleOption(item.tag)}
      />
    </Box>
  );
}

export const Separator = () => <Box height={1} mh="medium" bg="lightNew" />;

export function ActivitiesSearchLoading() {
  return (
    <Box flex={1} overflow="hidden" {...waiting()}>
      {PLACEHOLDERS.map((id) => (
        <Box key={id} mh="medium" mv="xxsmall">
          <Skeleton testID="ActivitiesSearchItemLoading" width="100%" height="xxxlarge" />
        </Box>
      ))}
    </Box>
  );
}

interface EmptyStateProps {
  activity: string;
  onAdd: () => void;
  disabled: boolean;
}

export function ActivitiesSearchEmptyState({ activity, onAdd, disabled }: EmptyStateProps) {
  const { t } = useTranslation('partner_activities');
  // The live region lets a screen reader announce the message as the searched text changes. The
  // width limit keeps a button with a long activity name inside the screen.
  return (
    <Box alignItems="center" gap="small" ph="medium" pv="xlarge">
      <Box p="xxsmall" bRadius="circle" bg="lightNew">
        <Icon as={icons.AlertCircle} size="large" fill="mediumNew" />
      </Box>
      <Text.Body1 bold textAlign="center" accessibilityLiveRegion="polite">
        {t('checkin_tab.activities_search.no_results', { activity })}
      </Text.Body1>
      <Button.Outline small secondary maxWidth="100%" disabled={disabled} onPress={onAdd}>
        {t('checkin_tab.activities_search.add', { activity })}
      </Button.Outline>
    </Box>
  );
}
