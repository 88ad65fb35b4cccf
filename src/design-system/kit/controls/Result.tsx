import type { ElementType, ReactElement, ReactNode } from 'react';
import { Box, type BoxProps, Button, type ButtonProps, type Color, Icon, Text } from '../core';

export type ResultProps = Omit<BoxProps, 'as' | 'children'> & {
  avatar?: ReactNode;
  title?: ReactNode;
  subTitle?: ReactNode;
  attendances?: readonly { description: string; icon: ElementType }[];
  divided?: boolean;
  children?: ReactNode;
};

function Row({
  avatar,
  title,
  subTitle,
  attendances: _attendances,
  divided: _divided,
  children,
  ...props
}: ResultProps): ReactElement {
  return (
    <Box flexDirection="row" gap="xsmall" {...props}>
      {avatar}
      <Box flex={1}>
        <Text.Body1 bold>{title}</Text.Body1>
        <Text.Caption color="text.secondary">{subTitle}</Text.Caption>
        {children}
      </Box>
    </Box>
  );
}

export type ResultDetailsProps = Omit<BoxProps, 'as' | 'children'> & {
  items: readonly { children: ReactNode; variant?: Color }[];
  renderItem?: ElementType;
};

function Details({
  items,
  renderItem: Item = Text.Body2,
  ...props
}: ResultDetailsProps): ReactElement {
  return (
    <Box {...props}>
      {items.map((item) => (
        <Item key={String(item.children)} {...item} />
      ))}
    </Box>
  );
}

export type ResultBadgeProps = Omit<BoxProps, 'as' | 'children'> & {
  icon: ElementType;
  fill?: Color;
};

function Badge({ icon, fill, ...props }: ResultBadgeProps): ReactElement {
  return (
    <Box bRadius="circle" p="xxxsmall" {...props}>
      <Icon as={icon} fill={fill} size="xsmall" />
    </Box>
  );
}

function ResultButton(props: ButtonProps): ReactElement {
  return <Button.Text secondary small {...props} />;
}

export const Result = Object.assign(Row, { Details, Badge, Button: ResultButton });
