import { useWindowDimensions } from 'react-native';
import { Text, type TextProps } from '@/design-system/kit';

/** Narrower windows get a smaller title, since long words would not fit into one line. */
const LEAST_WIDTH = 360;

/** The large heading of a page. */
export function PageTitle(props: TextProps) {
  const { width, fontScale } = useWindowDimensions();
  const Title = width / fontScale < LEAST_WIDTH ? Text.Display3 : Text.Display2;
  return <Title accessibilityRole="header" color="secondary" {...props} />;
}
