/*
 * Draws three pages of the form for creating a challenge: its title and description, its privacy,
 * and a summary to confirm. The form's values live with the caller. The first two pages read them
 * from `formData` and send each edit to `change` as an object with just the changed field; the
 * summary only reads them. Texts come from translations, mostly through `useWizardText`, which
 * takes short keys.
 */
import { RemoteImage } from '@/components/media';
import { Box, Checkbox, Input, Text, TextArea } from '@/design-system/kit';
import { formatDate } from '@/shell/dates';
import { useTranslation } from '@/shell/i18n';
import { formatNumber } from '@/shell/numbers';
import { useConfig } from '@/store';
import { type InfoLine, InfoLines } from '../shared/pieces';
import { toTranslationObject } from '../vocabulary';
import {
  type ChallengeForm,
  getChallengeDurationValue,
  goalOf,
  hasGoal,
  isSolo,
  type StepProps,
} from './form';
import { PointsTip, PoliciesLink, StepTitle, useWizardText } from './step-pieces';

type WithPolicy = StepProps & { policyUrl?: string };

/**
 * Both inputs take their common props from `field`. A value of undefined shows an empty input
 * without an error, while '' or two spaces show the error, because nothing is left after the trim.
 * The key `about` only picks the texts; the value behind it is `description`.
 */
export function DetailsStep({ formData, change, policyUrl }: WithPolicy) {
  const text = useWizardText();
  // The privacy page has a link to the policies itself, so this page shows one only when that
  // setting is off.
  const hasPrivacyStep = useConfig('challengePrivacy');

  /** An error shows only after the member has typed in the field. */
  const field = (key: string, value: string | undefined) => ({
    full: true,
    label: text(`step2.${key}.label`),
    placeholder: text(`step2.${key}.placeholder`),
    value: value ?? '',
    error: value?.trim() === '' ? text(`step2.${key}.error`) : undefined,
  });

  return (
    <>
      <StepTitle>{text('step2.step_title')}</StepTitle>
      <Input
        {...field('title', formData.title)}
        maxLength={80}
        onChangeText={(title) => change({ title })}
      />
      <TextArea
        {...field('about', formData.description)}
        maxLength={500}
        onChangeText={(description) => change({ description })}
      />
      {!hasPrivacyStep && <PoliciesLink url={policyUrl}>{text('step2.terms')}</PoliciesLink>}
    </>
  );
}

/**
 * The switch has no state here: it shows `isPrivate` from the form and asks for the opposite on a
 * press. It moves only when the caller passes the new value back.
 */
export function PrivacyStep({ formData: { isPrivate }, change, policyUrl }: WithPolicy) {
  const text = useWizardText();
  // Used twice, as the visible text and as the label of the switch, which has no words of its own
  // for screen readers.
  const title = text('privacy_step.approval.title');
  return (
    <>
      <StepTitle>{text('privacy_step.step_title')}</StepTitle>
      <Box flexDirection="row" alignItems="center" gap="small">
        <Box flex={1} gap="xxxsmall">
          <Text.Body1 bold>{title}</Text.Body1>
          <Text.Body2 color="text.secondary">
            {text('privacy_step.approval.description')}
          </Text.Body2>
        </Box>
        <Checkbox.Switch
          accessibilityLabel={title}
          checked={isPrivate}
          onChange={() => change({ isPrivate: !isPrivate })}
        />
      </Box>
      <PoliciesLink url={policyUrl}>{text('privacy_step.terms')}</PoliciesLink>
    </>
  );
}

/**
 * Builds the lines of the summary in a fixed order: dates, duration and, if the form has one, the
 * goal.
 */
function infoOptions(form: ChallengeForm): InfoLine[] {
  const days = getChallengeDurationValue(form);
  // Adds the common prefix: `step3.duration` becomes `create_challenge.step3.duration`.
  const line = (icon: string, key: string, params: Record<string, unknown>) => ({
    icon,
    label: toTranslationObject(`create_challenge.${key}`, params),
  });
  // A solo challenge gives `confirmation_step.solo_goal`, any other
  // `confirmation_step.group_with_goal`. The key is worked out even without a goal, but then no
  // line uses it.
  const goalKey = `confirmation_step.${isSolo(form) ? 'solo_goal' : 'group_with_goal'}`;
  // The dates are finished text and so go in as a plain `value`, not as a translation key. One day
  // picks `step3.duration_one_day`; 30 days pick `step3.duration` with `days_left` 30. Without a
  // goal an empty array is spread, which adds no line.
  return [
    {
      icon: 'Booking',
      label: { value: `${formatDate(form.startDate, 'P')} • ${formatDate(form.endDate, 'P')}` },
    },
    line('Time', days === 1 ? 'step3.duration_one_day' : 'step3.duration', { days_left: days }),
    ...(hasGoal(form) ? [line('Checkin', goalKey, { goal: formatNumber(goalOf(form)) })] : []),
  ];
}

export function ConfirmationStep({ formData, settings }: StepProps) {
  // Full keys are needed here, because one of the texts belongs to `challenge_page` and not to
  // `create_challenge`.
  const { t } = useTranslation('challenge');
  return (
    <>
      <StepTitle>{t('create_challenge.step3.step_title')}</StepTitle>
      <RemoteImage
        uri={settings.create_challenge_cover_image}
        priority="high"
        width="100%"
        aspectRatio={2}
        bRadius="regular"
        bg="clear"
      />
      <Text.H4 bold textAlign="center">
        {formData.title}
      </Text.H4>
      <InfoLines lines={infoOptions(formData)} />
      <Text.Body1 color="text.secondary">{formData.description}</Text.Body1>
      <PointsTip
        title={t('challenge_page.sections.how_to_earn_points')}
        multipliers={settings.multipliers}
      />
    </>
  );
}
