/*
 * Asks which activities the member did on the rated visit and sends the chosen tags.
 * `useActivitiesForm` holds the selection, the limit, the search and the sending, while this step
 * lays them out and reacts to the outcome. A save drops the cached attendance and then calls
 * `afterSubmit`; a failure opens the snackbar, whose retry runs the same `submit` as the button.
 */
import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { Box, Button, Skeleton, type SnackbarHandle, Text, waiting } from '@/design-system/kit';
import { TextsSuspense, useTranslation } from '@/shell/i18n';
import { ActivitiesSearch } from '../select-activities/search/activities-search';
import { TagList } from '../select-activities/tag-list';
import { useActivitiesForm } from '../select-activities/use-activities-form';
import { Header } from './header';
import { StepLayout } from './step-layout';
import type { RatedPartnerDetails } from './types';
import { useStepTitle } from './use-step-title';

/**
 * Stands in for the tag list in two cases below: while the texts are suspended and while the form
 * is loading.
 */
const TagListSkeleton = () => <Skeleton width="100%" height={164} {...waiting()} />;

interface SelectActivitiesProps {
  partnerDetails: RatedPartnerDetails;
  afterSubmit: () => void;
}

export function SelectActivities({ partnerDetails, afterSubmit }: SelectActivitiesProps) {
  const { t } = useTranslation('ratings');
  const { cache } = useApolloClient();
  // Shared with `StepLayout`, which attaches the snackbar to it. Until that is mounted the handle
  // is null, hence the optional calls.
  const error = useRef<SnackbarHandle>(null);
  const titleRef = useStepTitle();
  const form = useActivitiesForm({
    visit: partnerDetails,
    source: 'RATINGS',
    // Without an `id`, Apollo evicts the field from the root query, and without `args` it does so
    // for all stored argument variants. It comes before `afterSubmit`, so the old answer is gone
    // when the next step starts.
    onSaved() {
      // Removes the cached answer, so that the check-in tab doesn't ask the same question again.
      cache.evict({ fieldName: 'lastAttendance' });
      afterSubmit();
    },
    onFailed: () => error.current?.open(),
  });

  // Closes the message of an earlier failed try first, because the snackbar has no time limit and
  // would stay open during the new one.
  function submit() {
    error.current?.close();
    form.handleSubmitTags();
  }

  const button = (
    <Button full disabled={!form.canSubmit} loading={form.isSending} onPress={submit}>
      {t('bottomsheet.rating.cta')}
    </Button>
  );
  const title = t('bottomsheet.select_activities.title', {
    partner_name: partnerDetails.partnerName ?? '',
  });

  // The tags and the search wait for their texts in separate boundaries, so a search that isn't
  // ready doesn't hide the tags. The limit notice is a polite live region, so that a screen reader
  // reads it without interrupting.
  return (
    <StepLayout button={button} errorRef={error} onRetry={submit}>
      <Header partner={partnerDetails} title={title} titleRef={titleRef} />
      <Box gap="medium" ph="medium">
        {form.isAtLimit && (
          <Text.Caption color="verve" textAlign="center" accessibilityLiveRegion="polite">
            {t('bottomsheet.select_activities.max_tags_limit', { limit: form.limit })}
          </Text.Caption>
        )}
        <TextsSuspense fallback={<TagListSkeleton />}>
          {form.isLoading ? <TagListSkeleton /> : <TagList {...form.tagList} />}
        </TextsSuspense>
        <Button.Link secondary alignSelf="center" onPress={form.openActivitiesSearchModal}>
          {t('bottomsheet.select_activities.search_more')}
        </Button.Link>
        <TextsSuspense fallback={null}>
          <ActivitiesSearch {...form.search} />
        </TextsSuspense>
      </Box>
    </StepLayout>
  );
}
