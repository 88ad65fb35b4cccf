import { Box } from '@/design-system/kit';
import { Button } from '@/design-system/older/button';
import { Card } from '@/design-system/older/card';
import { Text } from '@/design-system/older/text';
import { Provider } from '@/design-system/older/theme';

const noop = () => {};

const texts = [Text, Text.H1, Text.H2, Text.H3, Text.H4, Text.Small, Text.Tiny];
const variants = ['primary', 'secondary', 'tertiary'] as const;

export function OlderTexts() {
  return (
    <Provider>
      {texts.map((Kind) => (
        <Kind key={Kind.displayName}>{Kind.displayName}</Kind>
      ))}
      {variants.map((variant) => (
        <Text.Small key={variant} variant={variant}>
          {variant}
        </Text.Small>
      ))}
    </Provider>
  );
}

export function OlderCards() {
  return (
    <Provider>
      <Box gap="small">
        <Card ribbon={{ text: 'New' }}>
          <Card.Header>
            <Text.H4>Membership</Text.H4>
          </Card.Header>
          <Card.Content>
            <Text.Small>Every gym of the town, and the pools by the lake.</Text.Small>
          </Card.Content>
          <Card.Actions>
            <Button onPress={noop}>Choose</Button>
          </Card.Actions>
        </Card>
        {variants.map((variant) => (
          <Card key={variant} variant={variant} ribbon={{ text: variant, variant: 'secondary' }}>
            <Text inverted>On its own tone</Text>
          </Card>
        ))}
        {[Button, Button.Outline, Button.Text, Button.Link].map((Kind) => (
          <Box key={Kind.displayName} flexDirection="row" gap="xsmall" alignItems="center">
            <Kind onPress={noop}>Book</Kind>
            <Kind small>Small</Kind>
            <Kind disabled>Sold out</Kind>
          </Box>
        ))}
      </Box>
    </Provider>
  );
}
