/**
 * Pairs each event name of the family member widget with the fixed payload that goes with it. The
 * payloads are built by spreading: a shared base, then a page-view or bottom-sheet variant of it
 * where one fits, and last the description of the single event. The names are literal values, so
 * the table at the end can be typed to need an entry for each of them.
 */
export const FamilyMemberTrackerKeys = {
  WidgetProfileBringYourFm: 'widget_profile_bring_your_fm',
  BringYourFmSelected: 'bring_your_fm_selected',
  RemoveContentSelected: 'remove_content_selected',
  PVRemoveContentBottomSheet: 'PV_remove_content_bottom_sheet',
  OkRemoveContentSelected: 'ok_remove_content_selected',
  UndoRemoveContentSelected: 'undo_remove_content_selected',
} as const;

/**
 * The union of the values, not of the keys. It rests on the as const above: without that it would
 * widen to string, and the table would compile with an event missing or misspelled.
 */
export type FamilyMemberEvent =
  (typeof FamilyMemberTrackerKeys)[keyof typeof FamilyMemberTrackerKeys];

const defaultProps = {
  type_of_action: 'clickstream',
  remember: 'All keys and values below need to be added in the event payload',
  journey: 'family_member',
  step: 'purchase_fm_subscription',
  feature: 'widget_profile_bring_your_fm',
  screen: 'widget_profile_bring_your_fm',
  label: 'widget_profile_bring_your_fm',
  eligibility_type: 'ASSOCIATE',
};
/**
 * What follows the spread wins, so these two fields replace the base's and the others stay as they
 * are.
 */
const pageview = { ...defaultProps, type_of_action: 'pageview', label: 'profile' };
const inSheet = {
  ...defaultProps,
  screen: 'remove_content_bottom_sheet',
  label: 'remove_content_bottom_sheet',
};

export const familyMemberTrackerEvents: Record<FamilyMemberEvent, Record<string, string>> = {
  widget_profile_bring_your_fm: {
    ...pageview,
    screen: 'profile',
    description: 'User sees the widget on profile page to promote the family member addition',
  },
  bring_your_fm_selected: {
    ...defaultProps,
    description: 'User clicks on the widget on profile page to add a family member subscription',
  },
  remove_content_selected: {
    ...defaultProps,
    description: 'Close the family member widget on profile page',
  },
  PV_remove_content_bottom_sheet: {
    ...pageview,
    description:
      'User sees the bottom sheet saying that the widget on profile page to promote the family member addition was removed',
  },
  ok_remove_content_selected: {
    ...inSheet,
    description:
      'User clicks on the ok button - to keep removing the widget on profile page that promotes the family member addition',
  },
  undo_remove_content_selected: {
    ...inSheet,
    description:
      "User clicks on the undo button - to don't remove the widget on profile page that promotes the family member addition",
  },
};
