/*
 * Takes the place of the map when it can't be shown, tells the member why and offers the way back
 * to the list.
 */
import { FeedbackAlert } from '@/components/feedback';
import { Button } from '@/design-system/kit';
import type { MapFailure } from '@/platform/map';
import { useTranslation } from '@/shell/i18n';
import { useBackToList } from './use-back-to-list';

/**
 * The reason is part of the translation key, so each MapFailure value needs its own text below
 * `search_map.unavailable`.
 */
export function MapUnavailable({ reason }: { reason: MapFailure }) {
  const { t } = useTranslation('explore_ux');
  const backToList = useBackToList();
  return (
    <FeedbackAlert
      size="small"
      type="informative"
      align="center"
      iconMarginBottom="zero"
      title={t('search_map.unavailable')}
      description={t(`search_map.unavailable.${reason}`)}
    >
      <Button small mt="large" alignSelf="center" onPress={backToList}>
        {t('search_map.back_to_list')}
      </Button>
    </FeedbackAlert>
  );
}
