/*
 * Lays out the block that introduces the partner: plan and novelty tags, then name and logo, then
 * exclusivity and rating. The texts come from the header record, while rating, tags and plan
 * status come from the partner record, and either may be missing. Config flags and the exclusivity
 * type decide which of the lower lines appear.
 */
import { TranslationText } from '@/components/texts';
import { icons } from '@/design-system/assets';
import { Avatar, Box, Icon, Text } from '@/design-system/kit';
import { useConfig } from '@/store';
import { PartnerTypes } from '../../shared/partner-types';
import { useExclusivityConfig } from '../gates';
import { ExclusivityTag } from '../hero/exclusivity-tag';
import type { PageHeader, PartnerRecord } from '../types';
import { Rating } from './rating';
import { IncludedInYourPlanTag, RecentlyEnabledTag } from './top-tags';

interface HeaderProps {
  partnerId: string;
  header: PageHeader | null | undefined;
  partner: PartnerRecord | null;
}

/** The partner's name, tags and rating. */
export function Header({ partnerId, header, partner }: HeaderProps) {
  // The empty object lets the destructuring work for a null header. The fields are then undefined,
  // and the lines that depend on them drop out.
  const { title, type, logo, exclusivity } = header ?? {};
  const { rating, tags, userPlanAvailability } = partner ?? {};
  // The rating line also needs a rating object. Once that exists, a missing count or average is
  // shown as 0 and does not hide the line.
  const hasRatingLine = useConfig('enablePartnerPageRating');
  // The two flags control separate lines: the first shows the pill above the rating, the second a
  // map pin with the label below it.
  const { showContractualExclusivityTag, showOnlyAtExclusivityTag } = useExclusivityConfig(
    exclusivity?.type,
  );
  // A personal trainer gets the round avatar; other types, and a missing type, get the plain one.
  const Logo = type === PartnerTypes.PERSONAL_TRAINER ? Avatar.Circle : Avatar;

  return (
    <Box gap="small" ph="medium" pb="xxlarge">
      <Box flexDirection="row" flexWrap="wrap" gap="xxsmall">
        <IncludedInYourPlanTag partnerId={partnerId} userPlanAvailability={userPlanAvailability} />
        <RecentlyEnabledTag tags={tags} />
      </Box>
      <Box flexDirection="row" alignItems="center" gap="medium">
        <Text.Display3 flex={1} mb="xxsmall" numberOfLines={2} accessibilityRole="header">
          {title}
        </Text.Display3>
        <Logo src={logo} testID="partner-logo" />
      </Box>
      {showContractualExclusivityTag && <ExclusivityTag exclusivity={exclusivity} />}
      {hasRatingLine && rating && (
        <Rating partnerId={partnerId} count={rating.count ?? 0} average={rating.average ?? 0} />
      )}
      {showOnlyAtExclusivityTag && exclusivity?.label && (
        <Box flexDirection="row" alignItems="center">
          <Icon as={icons.MapPin} fill="secondary" size="small" mr="xxxsmall" />
          <TranslationText
            as={Text.Caption}
            label={exclusivity.label}
            namespace="partner_page"
            color="text.secondary"
            flexShrink={1}
          />
        </Box>
      )}
    </Box>
  );
}
