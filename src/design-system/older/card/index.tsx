/*
 * Draws a card with padding, rounded corners and an optional ribbon above its children. Card and
 * ribbon choose their colours separately, each through its own variant and intensity, and fall
 * back to a neutral colour without a variant. Header, content and actions are plain views attached
 * to the card, so they add structure but no styling.
 */
import type { ComponentPropsWithRef, ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '../text';
import { useOlderTheme } from '../theme';
import { type Intensity, toneOf, type Variant } from '../tone';

type ViewProps = ComponentPropsWithRef<typeof View>;

/**
 * An empty `variant` means the same as none: the band turns gray and its text is not inverted.
 */
export type Ribbon = { text?: string; variant?: Variant | ''; variantIntensity?: Intensity };

export type CardProps = ViewProps & {
  ribbon?: Ribbon;
  variant?: Variant | '';
  variantIntensity?: Intensity;
};

/**
 * The negative left margin cancels the card's left padding, so the band starts at the card's edge;
 * its own left padding then moves the text back in. A changed card padding is followed
 * automatically, since both read the same token.
 */
function RibbonBand({ text, variant, variantIntensity = 3 }: Ribbon) {
  const theme = useOlderTheme();
  const { colors, components, spacing } = theme;
  const { padding, ribbon } = components.card;
  return (
    <View
      testID="card-ribbon"
      style={{
        alignSelf: 'flex-start',
        marginBottom: padding.bottom,
        marginLeft: -padding.left,
        paddingTop: spacing.xxsmall,
        paddingRight: spacing.small,
        paddingBottom: spacing.xxsmall,
        paddingLeft: spacing.medium,
        borderTopRightRadius: ribbon.radius,
        borderBottomRightRadius: ribbon.radius,
        backgroundColor: variant ? toneOf(theme, variant, variantIntensity) : colors.gray[1],
      }}
    >
      <Text.Tiny inverted={Boolean(variant)}>{text}</Text.Tiny>
    </View>
  );
}

/**
 * The ribbon is drawn as soon as its object has a key, even one whose value is undefined; the
 * default {} has none, so no band appears. The caller's `style` follows the theme's and can
 * override it.
 */
function CardBody({
  ribbon = {},
  children,
  variant = '',
  variantIntensity = 3,
  style,
  ...others
}: CardProps) {
  const theme = useOlderTheme();
  const { backgroundColor, elevation, padding, radii } = theme.components.card;
  return (
    <View
      {...others}
      style={[
        {
          paddingTop: padding.top,
          paddingRight: padding.right,
          paddingBottom: padding.bottom,
          paddingLeft: padding.left,
          borderRadius: radii,
          boxShadow: elevation,
          overflow: 'hidden',
          backgroundColor: variant ? toneOf(theme, variant, variantIntensity) : backgroundColor,
        },
        style,
      ]}
    >
      {Object.keys(ribbon).length > 0 && <RibbonBand {...ribbon} />}
      {children}
    </View>
  );
}

function Header(props: ViewProps) {
  return <View {...props} />;
}
Header.displayName = 'Card.Header';

function Content(props: ViewProps) {
  return <View {...props} />;
}
Content.displayName = 'Card.Content';

/**
 * Unlike the header and content, this one requires children by its type.
 */
function Actions(props: ViewProps & { children: ReactNode }) {
  return <View {...props} />;
}
Actions.displayName = 'Card.Actions';

export const Card = Object.assign(CardBody, { displayName: 'Card', Header, Content, Actions });

export default Card;
