import { type ComponentType, Fragment } from 'react';
import { Text as FrameworkText, type StyleProp, type TextStyle } from 'react-native';
import { Text, type TextProps, useNivra } from '@/design-system/kit';
import { createLinkFinder, type LinkFinder } from './link-finder';
import { openExternalUrl } from './open-external-url';

export interface HyperLinkProps extends Omit<TextProps, 'children' | 'onPress'> {
  /** Translated already. */
  children: string | null | undefined;
  as?: ComponentType<TextProps>;
  linkify?: LinkFinder;
  /** Replaces a link's text; without a result the link shows as it is written. */
  linkText?: (url: string) => string | null | undefined;
  /** Replaces the primary colour and the underline. */
  linkStyle?: StyleProp<TextStyle> | ((url: string) => StyleProp<TextStyle>);
  /** Replaces opening the address. With `null` links are only highlighted. */
  onPress?: ((url: string) => void) | null;
}

const findAnyLink = createLinkFinder();

const open = (url: string) => void openExternalUrl(url.replace(/^\/\//, 'https://'));

/** A text in which the links can be pressed. */
export function HyperLink({
  children,
  as: Words = Text.Body1,
  linkify = findAnyLink,
  linkText,
  linkStyle,
  onPress = open,
  ...others
}: HyperLinkProps) {
  const { colors } = useNivra();
  const text = children ?? '';
  const links = linkify(text);
  const ends = [0, ...links.map((link) => link.start + link.text.length)];
  const style = linkStyle ?? { color: colors.primary, textDecorationLine: 'underline' };

  return (
    <Words {...others}>
      {links.map(({ start, url, text: written }, position) => (
        <Fragment key={start}>
          {text.slice(ends[position], start)}
          <FrameworkText
            accessibilityRole={onPress ? 'link' : undefined}
            onPress={onPress ? () => onPress(url) : undefined}
            style={typeof style === 'function' ? style(url) : style}
          >
            {linkText?.(url) || written}
          </FrameworkText>
        </Fragment>
      ))}
      {text.slice(ends[links.length])}
    </Words>
  );
}
