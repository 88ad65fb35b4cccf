import { createContext, type ReactElement, use } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { LoopingView } from '@/platform/motion';
import { useNivra } from '../../theme';
import { splitProps } from './split-props';
import { type StyleProps, styleTable } from './style-props';

const LINES = {
  body1: 'body1',
  body2: 'body2',
  h3: 'h3',
  h4: 'h4',
  h5: 'h5',
  overline: 'overline',
  exception: 'smallestexception',
} as const;

/** The least width of a line of text; without it a line in a row would have no width at all. */
const LEAST_LINE = 96;

type SkeletonProps = StyleProps &
  Omit<ViewProps, keyof StyleProps | 'style'> & {
    type?: 'text' | 'rectangular' | 'circular';
    /** With type "text": the block is as high as a line of this variant. */
    variant?: keyof typeof LINES;
    color?: 'secondary';
    style?: StyleProp<ViewStyle>;
  };

const GroupContext = createContext(false);

/**
 * A frame that pulses as a whole, with all that it contains. Outside of it each skeleton has its
 * own animation and layer, which slows a screen with many of them.
 */
export function SkeletonGroup({ children, ...frame }: ViewProps): ReactElement {
  return (
    <LoopingView {...frame} motion="pulse">
      <GroupContext value={true}>{children}</GroupContext>
    </LoopingView>
  );
}

export function Skeleton({
  type = 'rectangular',
  variant = 'body1',
  color,
  style,
  ...props
}: SkeletonProps): ReactElement {
  const theme = useNivra();
  const { components } = theme;
  const { style: own, rest } = splitProps(theme, styleTable, props);
  const look = components.skeleton;

  const shapes: Record<typeof type, ViewStyle> = {
    text: {
      height: components.text.styles[LINES[variant]].lineHeight,
      minWidth: (props.width ?? props.w) === undefined ? LEAST_LINE : undefined,
      borderRadius: look.radius.text,
    },
    rectangular: { borderRadius: look.radius.rectangular },
    circular: { aspectRatio: 1, borderRadius: theme.radii.circle },
  };

  const block = {
    ...rest,
    style: [{ backgroundColor: look.color[color ?? 'default'] }, shapes[type], own, style],
  };
  return use(GroupContext) ? <View {...block} /> : <LoopingView {...block} motion="pulse" />;
}

Skeleton.displayName = 'Skeleton';
