/*
 * Draws one entry of a list of results, with a picture at the start and a column of texts beside
 * it, and supplies parts for use with it: detail lines, a round badge and a text button. `Row`
 * places whatever it is given and keeps no state. The parts are independent of it and take their
 * measures from the theme.
 */
import { createElement, type ElementType, type ReactElement, type ReactNode } from 'react';
import { useNivra } from '../../theme';
import { Box, type BoxProps, Button, type ButtonProps, type Color, Icon, Text } from '../core';
import { Divider } from './Divider';

type ResultProps = Omit<BoxProps, 'as' | 'children'> & {
  avatar?: ReactNode;
  title?: ReactNode;
  subTitle?: ReactNode;
  /**
   * The description doubles as the React key, so it must not repeat within one entry.
   */
  attendances?: readonly { description: string; icon: ElementType }[];
  /** A line under the row. */
  divided?: boolean;
  /**
   * Drawn at the end of the text column, beside the picture and not below it.
   */
  children?: ReactNode;
};

function Row({
  avatar,
  title,
  subTitle,
  attendances = [],
  divided = false,
  children,
  ...props
}: ResultProps): ReactElement {
  // The bottom padding exists only to separate the content from the dividing line, so it is
  // dropped together with it.
  const look = useNivra().components.result;
  return (
    <Box {...props}>
      <Box flexDirection="row" gap={look.gap} pb={divided ? look.padding : 'zero'}>
        {avatar}
        <Box flex={1} gap="xxxsmall">
          {title && (
            <Text.Body1 bold color={look.title.color}>
              {title}
            </Text.Body1>
          )}
          {subTitle && <Text.Body2 color={look.subTitle.color}>{subTitle}</Text.Body2>}
          {attendances.map(({ description, icon }) => (
            <Box key={description} flexDirection="row" alignItems="center" gap="xxxsmall">
              <Icon as={icon} size="small" fill="text.secondary" />
              <Text.Body2 color="text.secondary" flexShrink={1}>
                {description}
              </Text.Body2>
            </Box>
          ))}
          {children}
        </Box>
      </Box>
      {divided && <Divider />}
    </Box>
  );
}

/**
 * Each detail is handed over whole as the properties of the element that draws it, so a custom
 * `renderItem` must accept `children` and `variant`.
 */
type Detail = { children: ReactNode; variant?: Color };

type ResultDetailsProps = Omit<BoxProps, 'as' | 'children'> & {
  items: readonly Detail[];
  renderItem?: ElementType;
};

function Details({ items, renderItem = Text.Body2, ...props }: ResultDetailsProps): ReactElement {
  // `{ children: 'Open', variant }` becomes one text line with these properties. The lines are
  // then passed to `Box` as separate arguments rather than as an array, so React asks for no keys.
  const drawn = items.map((item) => createElement(renderItem, item));
  return createElement(Box, { gap: 'xxxsmall', ...props }, ...drawn);
}

type ResultBadgeProps = Omit<BoxProps, 'as' | 'children'> & {
  icon: ElementType;
  fill?: Color;
};

/**
 * The theme sets the circle's size, but the caller's properties come later and can replace it or
 * the background. The icon stays "xsmall" either way.
 */
function Badge({ icon, fill, ...props }: ResultBadgeProps): ReactElement {
  const { size } = useNivra().components.result.badge;
  return (
    <Box
      width={size}
      height={size}
      alignItems="center"
      justifyContent="center"
      bRadius="circle"
      bg="neon"
      {...props}
    >
      <Icon as={icon} fill={fill} size="xsmall" />
    </Box>
  );
}

/**
 * The negative margin is as large as the small button's padding: a padding of 12 would give -12,
 * so the label starts where the button's edge would have been.
 */
function ResultButton(props: ButtonProps): ReactElement {
  // Aligns the button's label with the texts above it.
  const inset = -useNivra().components.button.padding.small;
  return <Button.Text secondary small alignSelf="flex-start" ml={inset} {...props} />;
}

Row.displayName = 'Result';
Details.displayName = 'Result.Details';
Badge.displayName = 'Result.Badge';
ResultButton.displayName = 'Result.Button';

export const Result = Object.assign(Row, { Details, Badge, Button: ResultButton });
