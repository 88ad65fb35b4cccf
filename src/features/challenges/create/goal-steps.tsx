/*
 * Asks for the kind of challenge and for the goal that goes with it. TypeSelectionStep writes the
 * type and a starting goal into the form, and setting the type is what makes the wizard go on.
 * GoalStep edits that goal as a number parsed from the text of its field; what the field shows is
 * formatted back from the form, so the form holds the one copy. For a solo challenge a second,
 * read-only row shows the total for the whole period.
 */
import { DIMENS } from '@/components/style-constants';
import { type IconDrawing, icons } from '@/design-system/assets';
import { Box, Divider, Icon, Input, Tag, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { formatNumber } from '@/shell/numbers';
import {
  getChallengeDurationValue,
  goalLimit,
  goalOf,
  goalTypes,
  isSolo,
  type StepProps,
} from './form';
import { PointsTip, StepTitle, useWizardText } from './step-pieces';

const challengesTypesContent = new Map<string, { icon: IconDrawing; key: string }>([
  [goalTypes.solo, { icon: icons.ShieldCheck, key: 'solo_with_goal' }],
  [goalTypes.group_no_goal, { icon: icons.TrendingUp, key: 'group_no_goal' }],
  [goalTypes.group_with_goal, { icon: icons.FamilyMember, key: 'group_with_goal' }],
]);

export function TypeSelectionStep({ formData: { dailyGoal }, change, settings }: StepProps) {
  const text = useWizardText();
  // Settings decide the types on offer and their order; an entry whose type isn't in the map is
  // dropped, as there would be no icon or text for it.
  const offered = settings.challenge_types.flatMap((entry) => {
    const content = challengesTypesContent.get(entry.type);
    return content ? [{ ...entry, ...content }] : [];
  });

  // A goal already entered is kept when the member comes back and picks another type: 5000 points
  // a day become 5000 for the group. With 0 or NaN the type's own default is taken.
  return (
    <>
      <StepTitle>{text('type_selection_step.step_title')}</StepTitle>
      {offered.map(({ type, default_daily_goal: proposed, icon, key }, index) => (
        <Box key={type} gap="large">
          {index > 0 && <Divider />}
          <Pressable
            accessibilityRole="button"
            onPress={() => change({ type, dailyGoal: dailyGoal > 0 ? dailyGoal : proposed })}
            style={({ pressed }) => pressed && { opacity: DIMENS.activeOpacity }}
          >
            <Box flexDirection="row" gap="small">
              <Box
                width={48}
                height={48}
                bRadius="circle"
                bg="clearNew"
                alignItems="center"
                justifyContent="center"
              >
                <Icon as={icon} size="large" fill="primary" />
              </Box>
              <Box flex={1} gap="xxxsmall">
                <Text.Body1 bold>{text(`type_selection_step.${key}.title`)}</Text.Body1>
                <Text.Body2 color="text.secondary">
                  {text(`type_selection_step.${key}.description`)}
                </Text.Body2>
                <Tag.Informative small mt="xxxsmall">
                  {text(`type_selection_step.${key}.tag`)}
                </Tag.Informative>
              </Box>
              <Icon as={icons.ChevronRight} size="medium" alignSelf="center" />
            </Box>
          </Pressable>
        </Box>
      ))}
    </>
  );
}

/** The most digits that a number can hold without rounding. */
const MOST_DIGITS = 12;

const shown = (goal: number) => (goal > 0 ? formatNumber(goal) : '');
/**
 * Drops everything but digits, so separators don't matter: 75,000 reads as 75000, and 12.5 as 125.
 * Twelve digits still reach past both goal limits, so the too-high error can appear. Text without
 * digits gives NaN.
 */
const parseGoal = (typed: string) =>
  Number.parseInt(typed.replace(/\D/g, '').slice(0, MOST_DIGITS), 10);

function GoalRow({
  caption,
  error,
  ...field
}: {
  caption: string;
  error?: string;
  value: string;
  readOnly?: boolean;
  testID: string;
  onChangeText?: (typed: string) => void;
}) {
  // The visible caption is hidden from screen readers because the input already carries it as its
  // label. A backslash and an n that stand in the caption as two characters become a line break
  // here.
  return (
    <Box gap="xxsmall">
      <Box flexDirection="row" alignItems="center" gap="small">
        <Input.Number
          {...field}
          width={160}
          accessibilityLabel={caption}
          accessibilityHint={error}
          aria-invalid={Boolean(error)}
        />
        <Text.Body2 flex={1} aria-hidden>
          {caption.replaceAll('\\n', '\n')}
        </Text.Body2>
      </Box>
      {error ? (
        <Text.Caption color="verve" accessibilityRole="alert">
          {error}
        </Text.Caption>
      ) : null}
    </Box>
  );
}

export function GoalStep({ formData, change, settings }: StepProps) {
  const wizardText = useWizardText();
  const days = getChallengeDurationValue(formData);
  const limit = goalLimit(formData);
  const text = (key: string) =>
    wizardText(`goal_step.${key}`, { days, value: formatNumber(limit) });
  const solo = isSolo(formData);
  const { dailyGoal } = formData;
  // A goal equal to the limit is still allowed, as in isValidStep: 100,000 a day passes for solo
  // and 100,001 doesn't.
  const tooHigh =
    dailyGoal > limit ? text(solo ? 'daily_goal.error' : 'group_goal.error') : undefined;

  // A typed 0 is falsy and so becomes NaN, which counts as empty and shows the empty error. The
  // total comes from goalOf, which toInput uses too: 5000 a day over 15 days shows as 75,000 and
  // is sent as that.
  return (
    <>
      <Box gap="xxsmall">
        <StepTitle>{text(solo ? 'step_title' : 'group.step_title')}</StepTitle>
        {solo && <Text.Body1 color="text.secondary">{text('step_description')}</Text.Body1>}
      </Box>
      <GoalRow
        testID="daily-goal"
        caption={text(solo ? 'daily_goal.label' : 'group.goal.label')}
        value={shown(dailyGoal)}
        error={Number.isNaN(dailyGoal) ? text('empty.error') : tooHigh}
        onChangeText={(typed) => change({ dailyGoal: parseGoal(typed) || Number.NaN })}
      />
      {solo ? (
        <GoalRow
          readOnly
          testID="total-goal"
          caption={text(days > 1 ? 'goal.label' : 'goal.label_one_day')}
          value={shown(goalOf(formData))}
        />
      ) : (
        <Text.Body2 color="text.secondary">
          {text(days > 1 ? 'group.goal.description' : 'group.goal.description_one_day')}
        </Text.Body2>
      )}
      <PointsTip
        title={text('tutorial.title')}
        description={text('tutorial.description')}
        multipliers={settings.multipliers}
      />
    </>
  );
}
