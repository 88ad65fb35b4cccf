/*
 * Shows the activity search in a full-screen modal and loads its page lazily. The props go to the
 * page unchanged, and the page answers through `updateSelectedActivities` and `setVisible`. If the
 * tags could not be loaded, the open modal closes by itself after a short delay.
 */
import { type ComponentType, lazy, useEffect } from 'react';
import { TextsSuspense, useTranslation } from '@/shell/i18n';
import { FullScreenModal } from '../../full-screen-modal';
import { type ActivityTagsQuery, hasFailed } from '../queries';
import type { ActivityTag, CustomTag } from '../tags';
import type { VisitIds } from '../tracking';
import { ActivitiesSearchLoading } from './rows';

const CLOSE_AFTER_FAILURE = 600;

/**
 * `selectedActivities` is the page's starting point; the page works on its own copy until the
 * member confirms.
 */
export interface ActivitiesSearchProps {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  activityTagsQuery: ActivityTagsQuery;
  selectedActivities: readonly ActivityTag[];
  customActivities: readonly CustomTag[];
  updateSelectedActivities: (list: readonly ActivityTag[]) => void;
  metricsParams: VisitIds;
}

const SearchPage = lazy<ComponentType<ActivitiesSearchProps>>(() => import('./search-page'));

function useCloseOnError({ visible, setVisible, activityTagsQuery }: ActivitiesSearchProps) {
  const isHopeless = visible && hasFailed(activityTagsQuery);
  // The effect depends on a boolean, so renders with the same outcome do not restart the timer.
  // The cleanup cancels it if the modal closes or the query recovers within the 600 milliseconds.
  // Opening again after a failure starts a new countdown.
  useEffect(() => {
    if (!isHopeless) return;
    const timer = setTimeout(() => setVisible(false), CLOSE_AFTER_FAILURE);
    return () => clearTimeout(timer);
  }, [isHopeless, setVisible]);
}

/** The search page. It is mounted only while open, so that it starts with the current selection. */
export function ActivitiesSearch(props: ActivitiesSearchProps) {
  const { t } = useTranslation('partner_activities');
  const title = t('checkin_tab.activities_search.title');
  useCloseOnError(props);

  // Closing here does not call `updateSelectedActivities`, so changes that were not confirmed are
  // lost with the page.
  return (
    <FullScreenModal
      testID="ActivitiesSearch"
      visible={props.visible}
      name={title}
      title={title}
      onClose={() => props.setVisible(false)}
    >
      <TextsSuspense fallback={<ActivitiesSearchLoading />}>
        {props.visible && <SearchPage {...props} />}
      </TextsSuspense>
    </FullScreenModal>
  );
}
