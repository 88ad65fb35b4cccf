import { useWindowDimensions } from 'react-native';
import { Text, type TextProps } from '@/design-system/kit';

/** In points of the normal letter size. Below it, long words no longer fit into one line. */
const LEAST_WIDTH = 360;

/** The heading of a page that has one thing to say, as large as the window allows. */
export function PageTitle(props: TextProps) {
  const { width, fontScale } = useWindowDimensions();
  const Title = width / fontScale < LEAST_WIDTH ? Text.Display3 : Text.Display2;
  return <Title accessibilityRole="header" color="secondary" {...props} />;
}
