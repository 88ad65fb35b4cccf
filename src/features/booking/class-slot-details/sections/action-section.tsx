/*
 * Shows a titled section with a text and, when the action has a label, a link that runs it. The
 * facts go to the action hook, and the function it returns turns the server's action into the
 * press handler.
 */
import { View } from 'react-native';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { ownWordsOf } from '../../server-records';
import { SpokenText } from '../../spoken-text';
import { useClassSlotDetailsActionHandler } from '../actions/use-action-handler';
import type { SlotFacts } from '../model';
import type { ActionSectionFieldsFragment } from './documents.generated';
import { LinkWords, TitledSection } from './titled-section';

export function ClassSlotDetailsActionSectionComponent({
  section: { title, highlight, action },
  facts,
}: {
  section: ActionSectionFieldsFragment;
  facts: SlotFacts;
}) {
  const { t } = useTranslation('booking');
  const { classSlotDetailsActionHandler } = useClassSlotDetailsActionHandler(facts);
  // Used for both the visible link and its accessibility label, so that what is heard matches what
  // is seen.
  const label = ownWordsOf(t, action?.label?.value);
  // The link is at least 44 high to be easy to hit. The margins of -8 above and below give 16
  // back, so at that height it takes up 28 of the layout.
  return (
    <TitledSection title={title}>
      <SpokenText color="text.secondary" text={highlight} />
      {action?.label && (
        <View
          testID="class-slot-details.action-button"
          style={{ alignSelf: 'flex-start', marginVertical: -8 }}
        >
          <Pressable
            testID="class-slot-details.accessibility-action-button"
            accessibilityRole="button"
            accessibilityLabel={label}
            accessibilityHint={ownWordsOf(t, action.label.accessibilityHint)}
            onPress={classSlotDetailsActionHandler(action)}
            style={{ minHeight: 44, justifyContent: 'center' }}
          >
            <LinkWords>{label}</LinkWords>
          </Pressable>
        </View>
      )}
    </TitledSection>
  );
}
