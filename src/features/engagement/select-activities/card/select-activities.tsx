/*
 * Draws the card that asks what the member did at a visit: suggested tags, a link to the full
 * search and a submit button. The form hook supplies the state and handlers, and the tag list and
 * the search both get their props from that one form. After saving, control returns through
 * `onSubmit` to the parent, which decides what is shown next.
 */
import { Box, Button, Text } from '@/design-system/kit';
import { Button as Submit } from '@/design-system/material';
import { useTranslation } from '@/shell/i18n';
import { ActivitiesSearch } from '../search/activities-search';
import { TagList } from '../tag-list';
import { useActivitiesForm } from '../use-activities-form';
import { SuggestedActivitiesSkeleton, Wrapper } from './frame';
import type { AskedVisit } from './visit-to-ask-about';

/**
 * Limits the suggestions, not the selection, which has its own `form.limit`.
 */
const SUGGESTIONS = 6;

/**
 * The container keys the card by visit, so `visit` concerns the same attendance for the lifetime
 * of one card.
 */
export interface SelectActivitiesProps {
  visit: AskedVisit;
  source: string;
  onSubmit: (visit: AskedVisit) => void;
  onSubmitError: () => void;
}

/**
 * A default export, because `lazy` in the container takes the component from the module's
 * `default`.
 */
export default function SelectActivities({
  visit,
  source,
  onSubmit,
  onSubmitError,
}: SelectActivitiesProps) {
  const { t } = useTranslation('partner_activities');
  const form = useActivitiesForm({
    visit,
    source,
    suggestionsLimit: SUGGESTIONS,
    // Passes the visit along, so that the parent knows which one to mark as answered.
    onSaved: () => onSubmit(visit),
    onFailed: onSubmitError,
  });

  // The search stands beside the frame and stays mounted while closed; its `visible` prop opens
  // it. The submit button appears once something is selected, and can still be disabled then.
  return (
    <>
      <Wrapper testID="SelectActivities">
        <Box gap="xxsmall">
          <Text.Body2 bold>
            {t('checkin_tab.select_activities.title', { partnerName: visit.partnerName })}
          </Text.Body2>
          {form.isAtLimit && (
            <Text.Caption color="verve">
              {t('checkin_tab.search_activities.max_tags_limit', { limit: form.limit })}
            </Text.Caption>
          )}
        </Box>
        {form.isLoading ? (
          <SuggestedActivitiesSkeleton />
        ) : (
          <TagList {...form.tagList} justifyContent="flex-start" />
        )}
        <Button.Link
          small
          secondary
          alignSelf="flex-start"
          onPress={form.openActivitiesSearchModal}
        >
          {t('checkin_tab.select_activities.search_more')}
        </Button.Link>
        {form.hasSelection && (
          <Box alignItems="flex-end">
            <Submit
              variant="default"
              size="small"
              disabled={!form.canSubmit}
              loading={form.isSending}
              onPress={form.handleSubmitTags}
            >
              {t('checkin_tab.select_activities.submit')}
            </Submit>
          </Box>
        )}
      </Wrapper>
      <ActivitiesSearch {...form.search} />
    </>
  );
}
