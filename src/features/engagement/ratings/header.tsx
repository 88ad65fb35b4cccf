import { Avatar, Box, Text } from '@/design-system/kit';
import type { RatedPartnerDetails } from './types';

export function Header({ partner, title }: { partner: RatedPartnerDetails; title: string }) {
  const PartnerAvatar = partner.isPersonalTrainer ? Avatar.Circle : Avatar;
  return (
    <Box alignItems="center" gap="small" ph="medium" pt="xxxsmall">
      <PartnerAvatar src={partner.avatarUrl} width={56} height={56} elevation="small" />
      <Text.H5 bold textAlign="center" numberOfLines={3} accessibilityRole="header">
        {title}
      </Text.H5>
    </Box>
  );
}
