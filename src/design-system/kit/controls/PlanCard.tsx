import type { ElementType, ReactElement, ReactNode } from 'react';
import type { PressableProps } from 'react-native';
import {
  Box,
  type BoxProps,
  Button,
  type ButtonProps,
  type Color,
  Text,
  type TextProps,
} from '../core';
import { Card, type CardProps } from './Card';
import { Tag, type TagProps } from './Tag';

export type PlanContentProps = Omit<BoxProps, 'as'> & {
  title: string;
  price: string;
  period: string;
  subtitle?: string;
  description?: string;
  currency?: string;
  suffix?: string;
};

export type PlanListItemProps = {
  text: string;
  variant?: Color;
  icon?: ReactElement | ElementType;
  buttonProps?: Omit<PressableProps, 'children'> & { children?: ReactNode };
};

function Frame(props: CardProps): ReactElement {
  return <Card {...props} />;
}

function Content({
  title,
  price,
  period,
  subtitle: _subtitle,
  description: _description,
  currency: _currency,
  suffix: _suffix,
  children,
  ...props
}: PlanContentProps): ReactElement {
  return (
    <Box {...props}>
      <Text.Medium>{title}</Text.Medium>
      <Text.H4>{price}</Text.H4>
      <Text.Medium>{period}</Text.Medium>
      {children}
    </Box>
  );
}

function ListItem({ text }: PlanListItemProps): ReactElement {
  return <Text.Small>{text}</Text.Small>;
}

export const PlanCard = Object.assign(Frame, {
  Content,
  Subtitle: (props: TextProps) => <Text.Medium {...props} />,
  List: (props: BoxProps) => <Box {...props} />,
  ListItem,
  Actions: (props: BoxProps) => <Box {...props} />,
  Button: (props: ButtonProps) => <Button full {...props} />,
  ButtonText: (props: ButtonProps) => <Button.Text full {...props} />,
  Tag: (props: TagProps) => <Tag {...props} />,
});
