/*
 * Shows the plan as a tag or, with no plan and the highlight switched on, as a button. Whether
 * there is a plan is read from planName in the label's params. Both forms share one press handler,
 * which reports the click before it goes anywhere.
 */
import { useNavigation } from '@react-navigation/native';
import { TranslationText } from '@/components/texts';
import { Box, Button, Tag } from '@/design-system/kit';
import { fieldsOf } from '@/shell/helpers';
import { trackGiven } from '@/shell/reporting';
import { useConfig } from '@/store';
import type { Header } from '../screen/use-profile-query';
import { TagPress } from './tag-press';

export function PlanTag({ tagData }: { tagData: Header['tag'] }) {
  const navigation = useNavigation();
  const opensUsage = useConfig('enableProfilePlanTagClick');
  const isHighlighted = useConfig('memberHighlightedButton');
  if (!tagData?.textTag) return null;
  const { textTag, events } = tagData;
  const { planName } = fieldsOf(textTag.params);
  // With a plan and opensUsage off, a press is still reported but goes nowhere. The tag then
  // counts as text for screen readers and takes no focus.
  const leadsOn = !planName || opensUsage;

  function handlePress() {
    trackGiven(events?.clickstream);
    // Without a plan the screen below the profile is the list of plans.
    if (!planName) navigation.goBack();
    else if (opensUsage) navigation.navigate('CheckInUsage', { origin: 'Profile' });
  }

  // The highlight has no effect once there is a plan.
  if (isHighlighted && !planName) {
    return (
      <Box minWidth={98} pv="xxsmall">
        <TranslationText
          as={Button}
          namespace="profile"
          label={textTag}
          small
          testID="plan_tag"
          onPress={handlePress}
        />
      </Box>
    );
  }
  return (
    <TagPress
      activeOpacity={opensUsage ? 0.2 : 1}
      focusable={leadsOn}
      accessibilityRole={leadsOn ? 'button' : 'text'}
      onPress={handlePress}
    >
      <TranslationText as={Tag.Informative} namespace="profile" label={textTag} testID="plan_tag" />
    </TagPress>
  );
}
