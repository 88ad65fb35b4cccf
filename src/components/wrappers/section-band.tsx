import { Box, type BoxProps } from '@/design-system/kit';

/** The sand strip between two sections of a white page. */
export const SectionBand = (props: BoxProps) => <Box height="xsmall" bg="clear" {...props} />;
