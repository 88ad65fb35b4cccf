/*
 * Small building blocks for the headers and the loading state of partner screens. The sub-screen
 * header puts a one-line title into the shared navigation header, and the loading view shows that
 * same header without a title above a shimmer.
 */
import { LineShimmer } from '@/components/animations';
import { NavigationHeader, type NavigationHeaderProps } from '@/components/headers';
import { BackButton } from '@/components/modal-header';
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';

export const BULLET = '•';

export function CloseSheetButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <BackButton accessibilityLabel={label} onPress={onPress}>
      <Icon as={icons.Close} fill="secondary" size="large" />
    </BackButton>
  );
}

interface SubScreenHeaderProps extends Pick<NavigationHeaderProps, 'onPress' | 'background'> {
  title: string;
  spokenTitle?: string;
}

/**
 * The other props are spread after the white background, so a caller's background wins, while the
 * title set here can't be replaced. Without a spokenTitle, screen readers get the visible title.
 */
export function SubScreenHeader({ title, spokenTitle = title, ...others }: SubScreenHeaderProps) {
  return (
    <NavigationHeader
      accessible
      background="white"
      {...others}
      fixedHeaderTitle={
        <Text.Body2
          bold
          mh="large"
          numberOfLines={1}
          accessibilityRole="header"
          accessibilityLabel={spokenTitle}
        >
          {title}
        </Text.Body2>
      }
    />
  );
}

export function SubScreenLoading({ onBack }: { onBack?: () => void }) {
  return (
    <Box flex={1} bg="white">
      <NavigationHeader background="white" onPress={onBack} />
      <Box mh="medium" mt="xlarge">
        <LineShimmer />
      </Box>
    </Box>
  );
}
