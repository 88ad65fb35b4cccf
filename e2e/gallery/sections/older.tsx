/*
 * Shows the older design system's texts, cards and buttons inside that system's Provider.
 * Components themselves are held in arrays and rendered in a loop, so each kind is drawn with the
 * same props and only the kind differs.
 */
import { Box } from '@/design-system/kit';
import { Button } from '@/design-system/older/button';
import { Card } from '@/design-system/older/card';
import { Text } from '@/design-system/older/text';
import { Provider } from '@/design-system/older/theme';
import { noop } from './shared';

const words = {
  title: 'Membership',
  copy: 'Every gym of the town, and the pools by the lake.',
  choose: 'Choose',
  inverted: 'On its own tone',
  small: 'Small',
  soldOut: 'Sold out',
};

/**
 * Each component's displayName is both its key and the text it prints, so every entry needs one,
 * and no two may be alike.
 */
const texts = [Text, Text.H1, Text.H2, Text.H3, Text.H4, Text.Small, Text.Tiny];
/**
 * Shared by texts and cards, so a name added here must be a variant of both.
 */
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

/**
 * The first card uses the header, content and actions parts; the three after it put inverted text
 * straight on the variant's ground, with the variant's name on the ribbon. Four kinds of button
 * follow, each in three forms: usual, small and disabled.
 */
export function OlderCards() {
  return (
    <Provider>
      <Box gap="small">
        <Card ribbon={{ text: 'New' }}>
          <Card.Header>
            <Text.H4>{words.title}</Text.H4>
          </Card.Header>
          <Card.Content>
            <Text.Small>{words.copy}</Text.Small>
          </Card.Content>
          <Card.Actions>
            <Button onPress={noop}>{words.choose}</Button>
          </Card.Actions>
        </Card>
        {variants.map((variant) => (
          <Card key={variant} variant={variant} ribbon={{ text: variant, variant: 'secondary' }}>
            <Text inverted>{words.inverted}</Text>
          </Card>
        ))}
        {[Button, Button.Outline, Button.Text, Button.Link].map((Kind) => (
          <Box key={Kind.displayName} flexDirection="row" gap="xsmall" alignItems="center">
            <Kind onPress={noop}>{words.choose}</Kind>
            <Kind small>{words.small}</Kind>
            <Kind disabled>{words.soldOut}</Kind>
          </Box>
        ))}
      </Box>
    </Provider>
  );
}
