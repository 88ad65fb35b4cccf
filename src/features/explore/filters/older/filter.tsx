import type { ReactNode } from 'react';
import { ANIMATION_DURATION } from '@/shell/constants';
import { useTranslation } from '@/shell/i18n';
import type { FilterDefinition } from '../../state/filter-model/types';
import { FadingPill, type PillProps } from '../shared/pill-row';

/** What the row gives each filter. The filters write the store themselves. */
export interface OldFilterProps {
  /** Its values key. */
  id: string;
  data: FilterDefinition;
  value: unknown;
  selected: boolean;
  /** Only reports the change. */
  onChange: (filterValue: unknown, extraParams?: Record<string, unknown>) => void;
}

interface FilterProps extends PillProps {
  data: FilterDefinition;
  /** A text, or a text's key. */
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
