/*
 * Holds small parts for the wizard's steps: texts under one translation prefix, the step title,
 * the link to the policies and the tip on earning points.
 */
import { openExternalUrl } from '@/components/links';
import { Box, Button, Text } from '@/design-system/kit';
import { getCurrentLanguage, useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { Topics } from '../shared/pieces';
import { toTranslationObject } from '../vocabulary';
import type { Settings } from './form';

/**
 * Prefixes the key, so text('cta') looks up create_challenge.cta in the challenge namespace.
 */
export function useWizardText() {
  const { t } = useTranslation('challenge');
  return (key: string, values?: Record<string, string | number>) =>
    t(`create_challenge.${key}`, values);
}

export const StepTitle = ({ children }: { children: string }) => (
  <Text.Display3 accessibilityRole="header">{children}</Text.Display3>
);

/**
 * The event follows the opening, so it isn't sent if openExternalUrl rejects.
 */
async function onPoliciesLinkPress(url: string) {
  await openExternalUrl(url, { shouldLogToSentry: true });
  trackEvent('create_challenge_policies_link', {});
}

/**
 * The url is undefined when the policies query gave no success result; the link is then left out.
 */
export function PoliciesLink({ url, children }: { url: string | undefined; children: string }) {
  if (!url) return null;
  return (
    <Button.Link
      small
      secondary
      alignSelf="flex-start"
      accessibilityRole="link"
      onPress={() => onPoliciesLinkPress(url)}
    >
      <Text.Body2 style={{ textDecorationLine: 'underline' }}>{children}</Text.Body2>
    </Button.Link>
  );
}

/**
 * The defaults step in when a multiplier is undefined; a 0 is kept. A step worth 1 takes the key
 * step_to_point, a step worth 2 takes step_to_points.
 */
function getTutorialOptions(checkIns = 5000, steps = 1) {
  const topic = (icon: string, key: string, value: number) => ({
    icon,
    label: toTranslationObject(`challenge_page.how_to_earn_points.explanation.${key}`, {
      value: value.toLocaleString(getCurrentLanguage()),
    }),
  });
  return [
    topic('Map', steps > 1 ? 'step_to_points' : 'step_to_point', steps),
    topic('MapPin', 'check_in_to_points', checkIns),
  ];
}

export function PointsTip({
  title,
  description,
  multipliers,
}: Pick<Settings, 'multipliers'> & { title: string; description?: string }) {
  return (
    <Box p="small" gap="xsmall" bRadius="regular" bg="sand">
      <Text.Body1 bold>{title}</Text.Body1>
      {description ? <Text.Body2 color="text.secondary">{description}</Text.Body2> : null}
      <Topics topics={getTutorialOptions(multipliers.check_ins, multipliers.steps)} />
    </Box>
  );
}
