import { Box, type BoxProps, type Spacing } from '@/design-system/kit';

type SpacingContainerProps = Omit<BoxProps, 'marginBottom'> & { marginBottom: Spacing };

/** How the sheet that asks for a store review lays out its content. */
export const ReviewSheetLayout = {
  CloseButtonContainer: (props: BoxProps) => (
    <Box flexDirection="row" alignItems="center" justifyContent="flex-end" mr="medium" {...props} />
  ),
  Container: (props: BoxProps) => (
    <Box alignItems="center" bg="transparent" mb="large" mh="medium" {...props} />
  ),
  SpacingContainer: (props: SpacingContainerProps) => <Box {...props} />,
  ButtonContainer: (props: BoxProps) => <Box minWidth="100%" {...props} />,
};
