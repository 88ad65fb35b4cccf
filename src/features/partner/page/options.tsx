/*
 * Collects the rows that lead to the about, plan coverage and opening hours screens, and renders
 * them as one list. A row is pushed only if its data or config flag allows it, and the order of
 * the pushes is the order on screen. Pressing a row tracks first and navigates afterwards.
 */
import { useNavigation } from '@react-navigation/native';
import { ClickableRow, type ClickableRowOption } from '@/components/clickable-row';
import { handleAccessibility, type ServerText } from '@/components/texts';
import { useUser } from '@/session/user-provider';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import type { RoutePlan } from '../shared/route-plan';
import { usePageTracker } from './tracker-context';
import type { PageDetails, PartnerRecord } from './types';

const PLACE = { key: 'accessibility.list.item_count', params: { ns: 'partner_page' } } as const;

interface OptionsProps {
  partnerId: string;
  partnerType?: string;
  partner?: PartnerRecord;
  options: NonNullable<PageDetails['options']>;
  plan?: RoutePlan;
  selectedPlanId?: string;
}

/** The rows that open the partner's other screens. */
export function Options({
  partnerId,
  partnerType: type,
  partner,
  options: { about, openingHour },
  plan,
  selectedPlanId,
}: OptionsProps) {
  const { t } = useTranslation(['partner_page', 'plan_management_app']);
  const navigation = useNavigation();
  const track = usePageTracker();
  const { userHasPlan } = useUser();
  const hasRestrictionsSection = useConfig('enablePartnerPageProductRestrictions');

  // Turns a text from the server into a string, with an empty one for a missing text, so callers
  // can supply a fallback with ||.
  const filled = (text: ServerText | null) =>
    handleAccessibility({ accessibilityTranslation: text, t }) ?? '';
  // These keys live in the second namespace requested above, so it has to be named explicitly.
  const coverageText = (key: string) => t(`plans_coverage.${key}`, { ns: 'plan_management_app' });
  const rows: ClickableRowOption[] = [];

  // The row needs a title and at least one of the two subtitles; the partner's own subtitle goes
  // before the default.
  if (about?.title && (about.subtitle || about.defaultSubtitle)) {
    rows.push({
      title: filled(about.title),
      subtitle: about.subtitle ?? filled(about.defaultSubtitle),
      onPress() {
        track('partner_details_verified');
        navigation.navigate('AboutPartner', { partnerId, partner, type, plan });
      },
    });
  }

  // The coverage row appears only while the restrictions section is switched off. Its title
  // depends on whether the user has a plan.
  if (!hasRestrictionsSection) {
    rows.push({
      title: coverageText(userHasPlan ? 'see_what_is_included' : 'see_whats_included_by_plan'),
      subtitle: coverageText('benefits_with_this_partner'),
      onPress() {
        track('partner_availability', { screen: 'partner_page', label: 'partner_page' });
        navigation.navigate('PlansCoverage', { partnerId, selectedPlanId });
      },
    });
  }

  // Only OPEN is colored as open; any other type, temporary closure included, takes the second
  // color.
  if (openingHour) {
    rows.push({
      title: filled(openingHour.title) || t('opening_hours_page.title'),
      subtitle: filled(openingHour.subtitle),
      color: openingHour.type === 'OPEN' ? 'hope' : 'verve',
      // A press on a temporarily closed partner is still tracked, but it opens no screen.
      onPress() {
        track('partner_open_hours_selected');
        if (openingHour.type === 'TEMPORARILY_CLOSED') return;
        navigation.navigate('PartnerOpeningHours', { partnerId, partnerName: partner?.name, type });
      },
    });
  }

  // The accessibility label is added here in one place, so new rows get it without setting it
  // themselves.
  return (
    <ClickableRow options={rows.map((row) => ({ ...row, accessibilityButtonLabel: PLACE }))} />
  );
}
