/*
 * Supplies the small icon-and-text tags above the partner's name. The plan tag maps an
 * availability status to an icon, a color and a text, and reports views and clicks with one shared
 * record. The novelty tag looks for a slug among the partner's tags. Both draw through the same
 * row and render nothing if they have no match.
 */
import { type IconDrawing, icons } from '@/design-system/assets';
import { Box, type Color, Icon, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { PartnerTagSlugs } from '../../shared/partner-types';
import { TrackClickEvent } from '../../shared/track-click-event';
import { useTrackRecord } from '../../tracking';
import type { PartnerRecord } from '../types';

/**
 * Partial makes the lookup result possibly undefined, so a status that is not listed here must be
 * handled and leads to no tag.
 */
const PLAN_TAGS: Partial<Record<string, { key: string; icon: IconDrawing; fill: Color }>> = {
  FULLY_INCLUDED: { key: 'tag.included_in_your_plan', icon: icons.CheckedFull, fill: 'hopeNew' },
  PARTIALLY_INCLUDED: {
    key: 'tag.partially_included_in_your_plan',
    icon: icons.CheckedHalf,
    fill: 'hopeNew',
  },
  NOT_INCLUDED: { key: 'tag.not_included_in_your_plan', icon: icons.Info, fill: 'deepNew' },
};

function TopTag({ icon, fill, text }: { icon: IconDrawing; fill: Color; text: string }) {
  return (
    <Box flexDirection="row" alignItems="center" gap="xxxsmall">
      <Icon aria-hidden as={icon} fill={fill} size="small" />
      <Text.Overline bold color="text.secondary">
        {text}
      </Text.Overline>
    </Box>
  );
}

export function IncludedInYourPlanTag({
  partnerId,
  userPlanAvailability,
}: Pick<PartnerRecord, 'userPlanAvailability'> & { partnerId: string }) {
  const { t } = useTranslation('partner_tags');
  const isEnabled = useConfig('enablePartnerIncludedInYourPlanTag');
  const isInShowingArm = useConfig('displayIncludedInYouPlanTagAb');
  const status = userPlanAvailability?.status ?? undefined;
  // Both flags must be on. The first also governs view tracking; the second only decides whether
  // the tag is drawn.
  const look = isEnabled && isInShowingArm ? PLAN_TAGS[status ?? ''] : undefined;

  // Built even if nothing is drawn. With the first flag on, the second off and FULLY_INCLUDED as
  // status, the record carries that status and tag_displayed false, so hidden tags can be compared
  // with shown ones.
  const record = {
    partner_id: partnerId,
    screen: 'partner_page',
    user_plan_availability_status: status,
    tag_displayed: Boolean(look),
  };
  // Stays above the early return, because hooks must run in the same order on each render.
  useTrackRecord('partner_tags_view_included_in_your_plan', isEnabled ? record : undefined);

  if (!look) return null;
  const text = t(look.key, { plan: userPlanAvailability?.availableFrom?.name });
  return (
    <TrackClickEvent
      event="partner_tags_click_included_in_your_plan"
      trackEventDataRef={{ current: record }}
    >
      <TopTag icon={look.icon} fill={look.fill} text={text} />
    </TrackClickEvent>
  );
}

/**
 * Gives undefined when the list is missing or has no such slug; with duplicates the first one
 * counts.
 */
function usePartnerTag(tags: PartnerRecord['tags'] | undefined, slug: string) {
  const { t } = useTranslation('partner_tags');
  const tag = tags?.find((each) => each.slug === slug);
  return tag && t(tag.translationKey, tag.defaultValue);
}

export function RecentlyEnabledTag({ tags }: Partial<Pick<PartnerRecord, 'tags'>>) {
  const text = usePartnerTag(tags, PartnerTagSlugs.RECENTLY_ENABLED);
  return text ? <TopTag icon={icons.ShineFilled} fill="relaxNew" text={text} /> : null;
}
