/*
 * Gathers the German `member` tables into one object under the tag `de`. The shorthand properties
 * make each import's name the namespace's key, so renaming an import here also renames the
 * namespace that readers of the bundle see.
 */
import account_claim_feedback from './account_claim_feedback.json';
import apps_list from './apps_list.json';
import attendance from './attendance.json';
import badge_info from './badge_info.json';
import badges from './badges.json';
import booking from './booking.json';
import explore_ux from './explore_ux.json';
import fes from './fes.json';
import partner_activities from './partner_activities.json';
import partner_page from './partner_page.json';
import plan_management_app from './plan_management_app.json';
import settings from './settings.json';

export default {
  de: {
    account_claim_feedback,
    apps_list,
    attendance,
    badge_info,
    badges,
    booking,
    explore_ux,
    fes,
    partner_activities,
    partner_page,
    plan_management_app,
    settings,
  },
};
