/*
 * Checks the totals for a page of several widgets, for a single list and for a widened search. The
 * cases share one facility widget of four items, of which two count.
 */
import { getTotalResults } from './total-results';

const result = (isContractual: boolean) => ({ type: 'RESULT', exclusivity: { isContractual } });
/**
 * The banner and the item without a type drop out of the count, which leaves 2, and one of these
 * is contractual, hence 1 exclusive partner.
 */
const partners = {
  id: 'FACILITIES_RESULT',
  entityType: 'facility',
  widgetItems: [result(true), { type: 'PROMOTIONAL_BANNER_RESULT_LIST' }, result(false), {}],
};
const asAsked = { attempt: 'ORIGINAL_RESPONSE' };

// The story's only item has no type, so its total is 0.
test('a page counts by widget and a list by kind, without banners', () => {
  const widgets = [{ id: 'STORY', widgetItems: [{}] }, partners];
  expect(getTotalResults({ widgets, metadata: asAsked })).toMatchObject({
    widget_id: 'STORY,FACILITIES_RESULT',
    is_explore_initial_page: true,
    story_total_results: 0,
    facilities_result_total_results: 2,
    fallback_all_plans_total: null,
  });
  expect(getTotalResults({ widgets: [partners], metadata: asAsked })).toMatchObject({
    facility_total_results: 2,
    exclusive_partners_total_results: 1,
  });
});

test('partners of other plans count as a fallback only', () => {
  const metadata = { attempt: 'AVAILABLE_IN_OTHER_PLANS' };
  expect(getTotalResults({ widgets: [partners], metadata })).toMatchObject({
    facility_total_results: 0,
    exclusive_partners_total_results: 0,
    fallback_all_plans_total: 2,
    fallback_reco_total: 0,
  });
});
