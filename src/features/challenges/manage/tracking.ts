/*
 * Reports the events of the owner's tools. Callers give just a name and a challenge's id, and
 * trackManager adds the fixed parameters from the table.
 */
import { trackEvent } from '@/shell/reporting';

const SHEET = 'challenge_manager_bottom_sheet';
const EXPORT = 'export_leaderboard';
const DELETE = 'delete_challenge';

/**
 * Each argument left out takes the value of the one before it: at(EXPORT, EXPORT, SHEET) gives the
 * sheet as both screen and label.
 */
const at = (step: string, feature = step, screen = feature, label = screen) => ({
  journey: 'challenges',
  step,
  feature,
  screen,
  label,
});

/**
 * In the entries with a spread, label must come after it to replace the default.
 */
const EVENTS = {
  open_challenge_manager: at('challenges'),
  open_challenge_join_requests: at('challenges'),
  PV_challenge_manager_bottom_sheet: at('manage_challenge', 'challenges', SHEET, 'challenges'),
  export_leaderboard_selected: at(EXPORT, EXPORT, SHEET),
  PV_export_leaderboard: { ...at(EXPORT), label: SHEET },
  export_leaderboard_confirm: at(EXPORT),
  export_leaderboard_cancel: at(EXPORT),
  delete_challenge_selected: at(DELETE, DELETE, SHEET),
  PV_delete_challenge: { ...at(DELETE), label: SHEET },
  delete_challenge_confirm: at(DELETE),
  delete_challenge_cancel: at(DELETE),
};

export function trackManager(name: keyof typeof EVENTS, challengeId: string) {
  trackEvent(name, { ...EVENTS[name], challenge_id: challengeId });
}
