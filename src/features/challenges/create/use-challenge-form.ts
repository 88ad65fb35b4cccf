/*
 * Holds the wizard's form and derives from it, the index and the config which steps there are and
 * which one is shown.
 */
import { useState } from 'react';
import { INDIVIDUAL_CHALLENGES_DEFAULTS } from '@/shell/constants';
import { useConfig } from '@/store';
import { ConfirmationStep, DetailsStep, PrivacyStep } from './closing-steps';
import { DurationStep } from './duration-step';
import {
  type ChallengeForm,
  hasGoal,
  initialForm,
  isValidStep,
  StepName,
  withChanges,
} from './form';
import { GoalStep, TypeSelectionStep } from './goal-steps';

const DURATION = { key: StepName.DURATION, title: 'step1.header', Content: DurationStep };

/** Shown before the numbered steps. */
const TYPE_SELECTION = { ...DURATION, key: StepName.TYPE_SELECTION, Content: TypeSelectionStep };

const STEPS = [
  DURATION,
  { key: StepName.GOAL, title: 'goal_step.header', Content: GoalStep },
  { key: StepName.DETAILS, title: 'step2.header', Content: DetailsStep },
  { key: StepName.PRIVACY, title: 'privacy_step.header', Content: PrivacyStep },
  { key: StepName.CONFIRMATION, title: 'step3.header', Content: ConfirmationStep },
];

export function useChallengeForm(index: number) {
  // The merge is shallow: an object such as multipliers in the config replaces the default one
  // whole.
  const settings = {
    ...INDIVIDUAL_CHALLENGES_DEFAULTS,
    ...useConfig('individualChallengesSettings'),
  };
  const offersTypes = useConfig('enableChallengeTypeSelection');
  const offersPrivacy = useConfig('challengePrivacy');
  // Computed once at mount, so a config that changes later doesn't overwrite what was entered.
  const [formData, setFormData] = useState(() => initialForm(settings));

  // The list follows the chosen type: a group without a goal skips the goal step, which leaves 4
  // steps if privacy is offered and 3 if not.
  const steps = STEPS.filter(({ key }) => {
    if (key === StepName.GOAL) return offersTypes && hasGoal(formData);
    return key !== StepName.PRIVACY || offersPrivacy;
  });
  // While a type is still to be chosen, the selection is shown whatever the index; the numbered
  // steps begin once change sets the type. DURATION stands in for an index past the end.
  const step = offersTypes && !formData.type ? TYPE_SELECTION : (steps[index] ?? DURATION);

  return {
    formData,
    settings,
    steps,
    step,
    isValidForm: isValidStep(step.key, formData, settings),
    // Works on the latest form, so two changes made before the next render both count.
    change: (fields: Partial<ChallengeForm>) => setFormData((form) => withChanges(form, fields)),
  };
}
