/*
 * Turns the state of an upload into the icon, title and colour that the challenge page shows. The
 * upload code sets an option through updateFeedbackOption; the hook keeps it and works out the
 * record anew at each render. The record is undefined when there is nothing to show.
 */
import { type ReactElement, useState } from 'react';
import { Spinner } from '@/components/animations';
import { ChallengeMetric } from '@/components/challenge';
import { type IconDrawing, icons } from '@/design-system/assets';
import { type Color, Icon } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';

export const FeedbackOption = {
  UNSET: 0,
  SYNCING_STEPS: 1,
  UPDATING_STEPS: 2,
  STEPS_SYNCED: 3,
  SYNC_ERROR: 4,
} as const;

export type FeedbackOption = (typeof FeedbackOption)[keyof typeof FeedbackOption];

export interface SyncDataFeedbackRecord {
  icon: ReactElement;
  title: string;
  titleColor: Color;
}

/**
 * UNSET has no entry, which is how a message is taken away. An entry without a glyph gets the
 * spinner, so work in progress needs no icon here.
 */
const LOOKS: Partial<Record<FeedbackOption, { key: string; color: Color; glyph?: IconDrawing }>> = {
  [FeedbackOption.SYNCING_STEPS]: { key: 'syncing_steps', color: 'staminaNew' },
  [FeedbackOption.UPDATING_STEPS]: { key: 'updating_steps', color: 'staminaNew' },
  [FeedbackOption.STEPS_SYNCED]: {
    key: 'steps_synced',
    color: 'hopeNew',
    glyph: icons.CheckedFull,
  },
  [FeedbackOption.SYNC_ERROR]: { key: 'sync_error', color: 'verve', glyph: icons.AlertTriangle },
};

export function useChallengeSyncDataFeedback(metric: string | undefined) {
  const { t } = useTranslation('challenge');
  const [option, updateFeedbackOption] = useState<FeedbackOption>(FeedbackOption.UNSET);
  // For other metrics the option is still kept but gives no message. The metric is also the last
  // part of the text's key, as in challenge_page.sync_data.steps_synced followed by the metric, so
  // a metric added here needs its own texts.
  const countsSteps = metric === ChallengeMetric.STEPS || metric === ChallengeMetric.POINTS;
  const look = countsSteps ? LOOKS[option] : undefined;

  const syncDataFeedback: SyncDataFeedbackRecord | undefined = look && {
    // Hidden from screen readers, because the title says the same.
    icon: look.glyph ? (
      <Icon as={look.glyph} size="medium" fill={look.color} />
    ) : (
      <Spinner size={20} />
    ),
    title: t(`challenge_page.sync_data.${look.key}.${metric}`),
    titleColor: look.color,
  };
  return { updateFeedbackOption, syncDataFeedback };
}
