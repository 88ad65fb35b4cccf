/*
 * Draws the partner's picture above a centred title of at most three lines, for the steps of the
 * rating sheet.
 */
import type { Ref } from 'react';
import type { View } from 'react-native';
import { Avatar, Box, Text } from '@/design-system/kit';
import type { RatedPartnerDetails } from './types';

interface HeaderProps {
  partner: RatedPartnerDetails;
  title: string;
  /**
   * Optional: the activities step passes a ref for its title, the rating step doesn't.
   */
  titleRef?: Ref<View>;
}

export function Header({ partner, title, titleRef }: HeaderProps) {
  // Needs a capitalised name, because JSX takes a lowercase tag for a built-in element.
  const PartnerAvatar = partner.isPersonalTrainer ? Avatar.Circle : Avatar;
  return (
    <Box alignItems="center" gap="small" ph="medium" pt="xxxsmall">
      <PartnerAvatar src={partner.avatarUrl} width={56} height={56} elevation="small" />
      <Text.H5 ref={titleRef} bold textAlign="center" numberOfLines={3} accessibilityRole="header">
        {title}
      </Text.H5>
    </Box>
  );
}
