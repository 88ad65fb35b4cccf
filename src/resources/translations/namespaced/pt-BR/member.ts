/*
 * Gathers four `member` tables under `pt-BR`, each keyed by its import's name.
 */
import account_claim_feedback from './account_claim_feedback.json';
import apps_list from './apps_list.json';
import attendance from './attendance.json';
import badge_info from './badge_info.json';

export default {
  'pt-BR': {
    account_claim_feedback,
    apps_list,
    attendance,
    badge_info,
  },
};
