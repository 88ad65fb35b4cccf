/*
 * Provides the parts of a card that presents a plan: the frame, a tag, the texts with the price, a
 * list of features and the action buttons. The parts share no state; each reads its measures from
 * the theme through `usePlan`, and the caller nests them as needed. Most are thin wrappers that
 * set defaults first and spread the caller's properties after them, so that the caller's values
 * win.
 */
import { type ElementType, isValidElement, type ReactElement, type ReactNode } from 'react';
import { useNivra } from '../../theme';
import {
  Box,
  type BoxProps,
  Button,
  type ButtonProps,
  type Color,
  Icon,
  PressTarget,
  type PressTargetProps,
  Text,
  type TextProps,
} from '../core';
import { Card, type CardProps } from './Card';
import { Divider } from './Divider';
import { Tag, type TagProps } from './Tag';

type PlanContentProps = Omit<BoxProps, 'as'> & {
  title: string;
  price: string;
  period: string;
  subtitle?: string;
  description?: string;
  currency?: string;
  suffix?: string;
};

type LinkLineProps = Omit<PressTargetProps, 'children'> & { children?: ReactNode };

/**
 * `variant` colours the text and, when the icon is given as a component, the icon too.
 */
type PlanListItemProps = {
  text: string;
  variant?: Color;
  icon?: ReactElement | ElementType;
  /** Adds a link under the line; `children` are its label. */
  buttonProps?: LinkLineProps;
};

/**
 * The plan's measures are spread over two branches of the theme, and some parts take values from
 * both, so they are fetched together.
 */
const usePlan = () => {
  const { card, cardnative } = useNivra().components;
  return { common: card.plan, native: cardnative.plan };
};

/**
 * The general padding is zero because each side has a value of its own in the theme.
 */
function Frame(props: CardProps): ReactElement {
  const { padding, radius } = usePlan().common;
  return (
    <Card
      p="zero"
      pt={padding.top}
      pr={padding.right}
      pb={padding.bottom}
      pl={padding.left}
      bRadius={radius}
      {...props}
    />
  );
}

/**
 * The tag is placed absolutely, so it takes no room among the card's other children and doesn't
 * push them down.
 */
function PlanTag(props: TagProps): ReactElement {
  const { top, left } = usePlan().common.tag.position;
  return <Tag variant="informative" position="absolute" top={top} left={left} {...props} />;
}

/**
 * `style` is taken out of the other properties so that it can be merged after the uppercase rule;
 * a caller can therefore undo the uppercase.
 */
function Subtitle({ style, ...props }: TextProps): ReactElement {
  const { font, margin } = usePlan().common.subtitle;
  return (
    <Text.Medium
      mb={margin.bottom}
      color={font.color}
      fontSize={font.size}
      {...props}
      style={[{ textTransform: 'uppercase' }, style]}
    />
  );
}

/**
 * An empty string leaves its text out, even for the required ones. The description always takes 40
 * points and at most two lines, so its length doesn't move the price. The price line reads
 * currency, price, suffix, period: "$", "19", ".90" and "/month" appear in that order.
 */
function Content({
  title,
  price,
  period,
  subtitle,
  description,
  currency,
  suffix,
  children,
  ...props
}: PlanContentProps): ReactElement {
  const { common, native } = usePlan();
  return (
    <Box {...props}>
      {subtitle && <Subtitle>{subtitle}</Subtitle>}
      {title && (
        <Text.Medium
          color={common.title.color}
          mb={native.title.margin.bottom}
          lineHeight={native.title.lineHeight}
        >
          {title}
        </Text.Medium>
      )}
      {description && (
        <Text.Small numberOfLines={2} height={40} color={common.description.color}>
          {description}
        </Text.Small>
      )}
      <Box flexDirection="row" mt={common.price.margin.top} mb={native.price.margin.bottom}>
        {currency && <Text.H4 mr={common.price.currency.margin.right}>{currency}</Text.H4>}
        {price && <Text.H4>{price}</Text.H4>}
        {suffix && <Text.H4>{suffix}</Text.H4>}
        {period && <Text.Medium alignSelf="center">{period}</Text.Medium>}
      </Box>
      <Divider />
      {children}
    </Box>
  );
}

/**
 * The label is wrapped in a text element here, so `children` should be text or something that may
 * stand inside text.
 */
function ListButton({ children, ...props }: LinkLineProps): ReactElement {
  const { font, margin } = usePlan().common.list.button;
  return (
    <PressTarget reach={10} {...props}>
      <Box mt={margin.top}>
        <Text.Medium fontSize={font.size} lineHeight="small" color={font.color}>
          {children}
        </Text.Medium>
      </Box>
    </PressTarget>
  );
}

/**
 * A ready element is drawn as it is and keeps its own size and colour. Only a component type gets
 * the small size and the fill.
 */
function drawIcon(icon: ReactElement | ElementType, variant: Color): ReactNode {
  return isValidElement(icon) ? icon : <Icon as={icon} size="small" fill={variant} />;
}

function ListItem({ text, variant, icon, buttonProps = {} }: PlanListItemProps): ReactElement {
  const { common, native } = usePlan();
  const { font, margin } = common.list.item;
  // A label alone makes no link: `{ children: 'More' }` draws nothing, while `{ children: 'More',
  // onPress }` draws the link. The check looks at the names that are present, not at their values.
  const isPressable = Object.keys(buttonProps).some((name) => name !== 'children');
  return (
    <Box mb={margin.bottom}>
      <Box flexDirection="row" alignItems="center">
        {icon && (
          <Box mr={native.list.item.icon.margin.right}>
            {drawIcon(icon, variant ?? 'text.primary')}
          </Box>
        )}
        <Text.Small flexShrink={1} color={variant ?? font.color}>
          {text}
        </Text.Small>
      </Box>
      {isPressable && <ListButton {...buttonProps} />}
    </Box>
  );
}

function List(props: BoxProps): ReactElement {
  return <Box mt={usePlan().native.list.margin.top} {...props} />;
}

function Actions(props: BoxProps): ReactElement {
  return <Box mt={usePlan().native.actions.margin.top} {...props} />;
}

function PlanButton(props: ButtonProps): ReactElement {
  return <Button full {...props} />;
}

/**
 * The margins come from different branches of the theme: the top one from the native part, the
 * bottom one from the common part.
 */
function ButtonText(props: ButtonProps): ReactElement {
  const { common, native } = usePlan();
  return (
    <Button.Text
      full
      mt={native.actions.buttonText.margin.top}
      mb={common.actions.buttonText.margin.bottom}
      {...props}
    />
  );
}

Content.displayName = 'PlanCard.Content';
Subtitle.displayName = 'PlanCard.Subtitle';
List.displayName = 'PlanCard.List';
ListItem.displayName = 'PlanCard.ListItem';
ListButton.displayName = 'PlanCard.ListButton';
Actions.displayName = 'PlanCard.Actions';
PlanButton.displayName = 'PlanCard.Button';
ButtonText.displayName = 'PlanCard.ButtonText';

/**
 * `Button` and `Tag` are exposed under their short names, while inside the module those names mean
 * the general controls. `ListButton` isn't exposed; callers reach it through the `buttonProps` of
 * a list item.
 */
export const PlanCard = Object.assign(Frame, {
  Content,
  Subtitle,
  List,
  ListItem,
  Actions,
  Button: PlanButton,
  ButtonText,
  Tag: PlanTag,
});
