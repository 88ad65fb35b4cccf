/*
 * Builds a plan card from a themed card and the parts nested in it. The outer component shares its
 * variant through context, so the content knows whether it stands on a coloured ground and inverts
 * its texts without being told by the caller. The action part wraps each button separately in
 * order to space them.
 */
import {
  Children,
  createContext,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useContext,
} from 'react';
import { View } from 'react-native';
import { Card, type CardProps } from '../card';
import { Text } from '../text';
import { useOlderTheme } from '../theme';
import type { Intensity, Variant } from '../tone';

/**
 * The default applies to content rendered outside a plan card: no variant, hence texts that are
 * not inverted.
 */
const PlanContext = createContext<{ variant: Variant | ''; variantIntensity: Intensity }>({
  variant: '',
  variantIntensity: 2,
});

function Plan({
  ribbon = {},
  variant = '',
  variantIntensity = 2,
  style,
  ...others
}: CardProps): ReactElement {
  return (
    <PlanContext value={{ variant, variantIntensity }}>
      <Card
        {...others}
        ribbon={ribbon}
        variant={variant}
        variantIntensity={variantIntensity}
        style={[{ width: '100%', maxWidth: 280 }, style]}
      />
    </PlanContext>
  );
}

type PlanCardContentProps = {
  title: string;
  price: string;
  period: string;
  children?: ReactNode;
};

export function PlanCardContent({ title, price, period, children }: PlanCardContentProps) {
  const { plan } = useOlderTheme().components.card;
  // Only the presence of a variant counts, not its intensity.
  const inverted = useContext(PlanContext).variant !== '';
  return (
    <Card.Content>
      {title !== '' && (
        <Text.Small
          inverted={inverted}
          numberOfLines={2}
          style={{
            height: 40,
            marginTop: plan.title.margin.top,
            marginBottom: plan.title.margin.bottom,
          }}
        >
          {title}
        </Text.Small>
      )}
      {price !== '' && (
        <Text.H3 inverted={inverted} style={{ marginTop: plan.price.margin.top }}>
          {price}
        </Text.H3>
      )}
      {period !== '' && (
        <Text.Small inverted={inverted} style={{ marginBottom: plan.period.margin.bottom }}>
          {period}
        </Text.Small>
      )}
      {children}
    </Card.Content>
  );
}
PlanCardContent.displayName = 'PlanCard.Content';

export function PlanActions({ children }: { children: ReactNode }): ReactElement {
  const { xsmall } = useOlderTheme().spacing;
  // Null and booleans are dropped by toArray, which also gives each element a key, and the filter
  // removes bare strings and numbers. From a button, false and another button two remain, so the
  // first gets the margin and the second, as the real last one, gets 0.
  const buttons = Children.toArray(children).filter(isValidElement);
  return (
    <View style={{ paddingTop: xsmall }}>
      {buttons.map((button, index) => (
        <Card.Actions
          key={button.key}
          style={{ marginBottom: index < buttons.length - 1 ? xsmall : 0 }}
        >
          {button}
        </Card.Actions>
      ))}
    </View>
  );
}
PlanActions.displayName = 'PlanCard.Actions';

export const PlanCard = Object.assign(Plan, {
  displayName: 'PlanCard',
  Header: Card.Header,
  Content: PlanCardContent,
  Actions: PlanActions,
});

export default PlanCard;
