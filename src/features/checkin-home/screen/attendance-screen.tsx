import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { loadNamespaces, useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { CheckinAttendance } from '../newer/checkin-attendance';
import { CheckinAttendanceLegacy } from '../older/checkin-attendance-legacy';
import { TabPromptsProvider } from '../prompts/tab-prompts';

/**
 * The namespaces of all sections, loaded at once, so that none sends the tab back to its loading
 * view.
 */
const namespaces = [
  'attendance',
  'booking',
  'walkin',
  'plan_management_app',
  'subscription_management',
  'product_restrictions',
  'family_member',
] as const;

export const prepare = () => loadNamespaces([...namespaces, 'partner_activities']);

function Attendance() {
  useTranslation(namespaces);
  const isNew = useConfig('enableNewCheckinAttendance');
  return (
    <TabPromptsProvider>
      {isNew ? <CheckinAttendance /> : <CheckinAttendanceLegacy />}
    </TabPromptsProvider>
  );
}

export default withNivraRebrandV3Theme(Attendance);
