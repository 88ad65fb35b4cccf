import type { ReactNode } from 'react';
import { ANIMATION_DURATION } from '@/shell/constants';
import { useTranslation } from '@/shell/i18n';
import type { FilterDefinition } from '../../state/filter-model/types';
import { FadingPill, type PillProps } from '../shared/pill-row';

/** The properties that the row passes to each filter. The filters themselves change the store. */
export interface OldFilterProps {
  /** The key of the filter's value. */
  id: string;
  data: FilterDefinition;
  value: unknown;
  selected: boolean;
  /** Tracks the change. */
  onChange: (filterValue: unknown, extraParams?: Record<string, unknown>) => void;
}

interface FilterProps extends PillProps {
  data: FilterDefinition;
  /** A text or its key. */
  label: string;
  /** The filter's sheet. */
  children?: ReactNode;
}

export function Filter({ data, label, ...pill }: FilterProps) {
  const { t } = useTranslation('explore_ux');
  const title = t(label);
  return (
    <FadingPill
      testID={`filter-${data.key}`}
      title={title}
      fadeDuration={ANIMATION_DURATION}
      accessibilityLabel={t('accessibility.plan_button', { plan: title })}
      accessibilityHint={t('accessibility.filter.plan_button_hint')}
      {...pill}
    />
  );
}
