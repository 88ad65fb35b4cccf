/*
 * Draws a box of facts about the class: lines with icons, then an optional tag and an optional
 * button that adds the class to a calendar. Each entry is spoken with its position and the total,
 * so the entries are counted before anything is drawn, and the order on the screen has to match
 * the positions. The button runs through the shared action handler, which gets this section's
 * tracking data along with the facts.
 */
import { InaccessibleContainer } from '@/components/accessibility';
import { TranslationText } from '@/components/texts';
import { findIcon } from '@/design-system/assets';
import { Box, Button, Icon, Tag, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { wordsOf } from '../../server-records';
import { useClassSlotDetailsActionHandler } from '../actions/use-action-handler';
import type { SlotFacts, Tracked } from '../model';
import type { HighlightSectionFieldsFragment } from './documents.generated';

const TEST_ID = 'class-slot-details_highlight-section';

interface HighlightProps extends Tracked {
  section: HighlightSectionFieldsFragment;
  facts: SlotFacts;
}

export function ClassSlotDetailsHighlightSectionComponent({
  section: { items, tag, addToCalendarAction },
  facts,
  defaultTrackData,
}: HighlightProps) {
  // A key that `booking` lacks is looked up in `explore_ux`.
  const { t } = useTranslation(['booking', 'explore_ux'], { nsMode: 'fallback' });
  const { classSlotDetailsActionHandler } = useClassSlotDetailsActionHandler({
    ...facts,
    defaultTrackData,
  });
  // Items without words are dropped before the count, so the spoken positions have no gaps.
  const lines = items.filter(({ label }) => label?.value);
  // Three lines, a tag and the button make 5. The tag is then spoken as `lines.length + 1`, which
  // is 4, and the button as `total`, since it comes last whenever it is there.
  const total = lines.length + (tag ? 1 : 0) + (addToCalendarAction ? 1 : 0);
  // The empty string keeps the word "undefined" out of the speech when there is no text.
  const spoken = (text: unknown, position: number) =>
    `${wordsOf(t, text) ?? ''} ${t('accessibility.item_count', { item_position: position, total_items: total })}`;

  return (
    <Box mh="medium" mb="large" p="medium" gap="xsmall" bRadius="regular" bg="clearNew">
      {/* An element of its own tells screen readers the number of entries. On iOS an accessible
          box around the entries would hide them. */}
      <Box
        accessible
        role="group"
        accessibilityLabel={t('accessibility.list_items', { quantity: total })}
        position="absolute"
        top={0}
        left={0}
        right={0}
        height="medium"
      />
      {lines.map(({ icon, label }, index) => {
        // Without a drawing for the icon's name the line shows its words alone. The icon is hidden
        // from screen readers because the row speaks for itself, with the label's accessibility
        // text if it has one.
        const drawing = findIcon(icon);
        const id = `${TEST_ID}_item-${index + 1}`;
        return (
          <Box
            key={id}
            accessible
            accessibilityLabel={spoken(label.accessibilityLabel ?? label.value, index + 1)}
            flexDirection="row"
            gap="xsmall"
          >
            {drawing && (
              <InaccessibleContainer>
                <Icon as={drawing} size="medium" fill="secondary" testID={`${id}_icon`} />
              </InaccessibleContainer>
            )}
            <TranslationText as={Text.Body2} flex={1} label={label.value} testID={`${id}_label`} />
          </Box>
        );
      })}
      {tag && (
        <Tag
          small
          accessible
          variant={tag.variant}
          accessibilityLabel={spoken(tag.label.value, lines.length + 1)}
          testID={`${TEST_ID}-${tag.variant}_tag`}
        >
          {wordsOf(t, tag.label.value)}
        </Tag>
      )}
      {addToCalendarAction && (
        <Button.Link
          small
          alignSelf="flex-start"
          testID={`${TEST_ID}-add-to-calendar-button`}
          accessibilityLabel={spoken(addToCalendarAction.label?.value, total)}
          accessibilityHint={wordsOf(t, addToCalendarAction.label?.accessibilityHint)}
          onPress={classSlotDetailsActionHandler(addToCalendarAction)}
        >
          {wordsOf(t, addToCalendarAction.label?.value)}
        </Button.Link>
      )}
    </Box>
  );
}
