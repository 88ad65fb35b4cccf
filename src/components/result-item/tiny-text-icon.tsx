import { Box, Icon, type IconProps } from '@/design-system/kit';

/** Stands inside a text, so that a line of several icons and words is cut as one. */
export function TinyTextIcon({ marginTop = 2, ...icon }: IconProps) {
  return (
    <Box width="xsmall" height="xsmall">
      <Icon size="xsmall" marginTop={marginTop} {...icon} />
    </Box>
  );
}
