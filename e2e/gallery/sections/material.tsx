/*
 * Lays out the material texts, tags and buttons in their variants, so that a change of style shows
 * up in one place. The text styles are read from the theme's tokens, while tags and buttons are
 * built by crossing the constant arrays below. Those arrays also supply the React keys, so their
 * values have to stay distinct.
 */
import { icons } from '@/design-system/assets';
import { Box } from '@/design-system/kit';
import { Avatar, Button, Divider, Icon, Tag, Text } from '@/design-system/material';
import { kitTokens } from '@/design-system/material/theme';
import { noop } from './shared';

/**
 * Long enough to be cut, both in the text with one line and in the tag with a maxWidth of 160.
 */
const LONG = 'Vinyasa flow, meditation and a long breath of fresh air by the river';

/**
 * The const assertion keeps the literal types; without it each variant would widen to string.
 */
const variants = ['default', 'outline', 'text', 'link'] as const;
const types = ['primary', 'secondary', 'inverted'] as const;
/**
 * The empty object is the plain state. Serialised, the three give different strings, such as {}
 * and {"loading":true}, which is why JSON.stringify can make the keys.
 */
const states = [{}, { loading: true }, { disabled: true }];

const tags = [
  { variant: 'neutral', icon: icons.Home },
  { variant: 'attention', icon: icons.Lock },
  { variant: 'informative', icon: icons.Information },
  { variant: 'success', icon: icons.Check },
] as const;

export function MaterialTexts() {
  // Object.keys returns plain strings, so the filter is there to narrow them to the names of the
  // styles. A style added to the tokens appears here without another edit.
  const names = Object.keys(kitTokens.text).filter(isStyle);
  return (
    <>
      {names.map((name) => (
        <Text key={name} variant={name}>
          {name}
        </Text>
      ))}
      <Text variant="body2" bold color="text.secondary" numberOfLines={1}>
        {LONG}
      </Text>
      <Divider />
      <Box flexDirection="row" gap="small" alignItems="center">
        <Avatar src="/icon.svg" size={40} />
        <Avatar.Circle src="/icon.svg" size={40} />
        <Icon as={icons.Checkin} fill="uplift" size="xlarge" />
        <Icon as={icons.Time} fill="hope" width="small" height="small" />
      </Box>
    </>
  );
}

/**
 * The names come from the keys of the same object, so each one passes; what counts is the narrowed
 * type.
 */
function isStyle(name: string): name is keyof typeof kitTokens.text {
  return name in kitTokens.text;
}

/**
 * Each of the four variants gets three tags: one without an icon, then two with it, of which the
 * last is small.
 */
export function MaterialTags() {
  return (
    <Box gap="xsmall">
      {tags.map(({ variant, icon }) => (
        <Box key={variant} flexDirection="row" gap="xxsmall" alignItems="center">
          <Tag variant={variant}>{variant}</Tag>
          {['Usual', 'Small'].map((size) => (
            <Tag key={size} variant={variant} icon={icon} small={size === 'Small'}>
              {size}
            </Tag>
          ))}
        </Box>
      ))}
      <Tag ellipsis maxWidth={160}>
        {LONG}
      </Tag>
    </Box>
  );
}

/** The background on which a variant is visible: some inverted buttons are white, others dark. */
const groundOf = (variant: string) => (/text|link/.test(variant) ? 'neon' : 'stamina');

/**
 * Three types, four variants, two sizes and three states make 72 buttons, and the icon variant
 * adds 18 more. Only inverted rows get padding and a coloured ground: outline stands on 'stamina',
 * link on 'neon'. Icon buttons have no text, hence their accessibilityLabel.
 */
export function MaterialButtons() {
  return (
    <Box gap="small">
      {types.map((type) => (
        <Box key={type} gap="xsmall">
          {variants.flatMap((variant) =>
            (['small', 'large'] as const).map((size) => (
              <Box
                key={`${variant}${size}`}
                p={type === 'inverted' ? 'xxsmall' : 'zero'}
                bRadius="small"
                bg={type === 'inverted' ? groundOf(variant) : 'transparent'}
                flexDirection="row"
                alignItems="center"
                gap="xxsmall"
                flexWrap="wrap"
              >
                {states.map((state) => (
                  <Button
                    key={JSON.stringify(state)}
                    {...state}
                    type={type}
                    variant={variant}
                    size={size}
                    onPress={noop}
                  >
                    {size === 'large' ? 'Check in' : 'Book'}
                  </Button>
                ))}
              </Box>
            )),
          )}
          <Box flexDirection="row" gap="xsmall">
            {states.flatMap((state) =>
              (['small', 'large'] as const).map((size) => (
                <Button
                  key={size + JSON.stringify(state)}
                  {...state}
                  type={type}
                  size={size}
                  variant="icon"
                  icon={icons.Search}
                  accessibilityLabel="Search"
                />
              )),
            )}
          </Box>
        </Box>
      ))}
    </Box>
  );
}
