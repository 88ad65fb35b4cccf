import { HyperLink, type HyperLinkProps } from '@/components/links';
import { useTranslation } from '@/shell/i18n';

/** A placeholder's value that `MarkedText` replaces by a highlighted text. */
export const BOLD_MARK = '//bold.message';

interface LinkText {
  url: string;
  label?: string | null;
  style?: string | null;
}

export const boldValue = (label: string | null | undefined): LinkText[] => [
  { url: BOLD_MARK, label, style: 'BOLD' },
];

type Props = Omit<HyperLinkProps, 'linkText' | 'linkStyle' | 'onPress'> & {
  linkTexts: readonly LinkText[];
  underlined?: boolean;
};

/** A text with highlighted values. They are drawn like links, but can't be pressed. */
export function MarkedText({ linkTexts, underlined, ...others }: Props) {
  const { t, i18n } = useTranslation('challenge');
  const at = (url: string) => linkTexts.find((text) => text.url === url);
  return (
    <HyperLink
      {...others}
      onPress={null}
      linkText={(url) => {
        const label = at(url)?.label;
        return label && i18n.exists(label) ? t(label) : label;
      }}
      linkStyle={(url) => [
        at(url)?.style === 'BOLD' && { fontWeight: '700' },
        underlined && { textDecorationLine: 'underline' },
      ]}
    />
  );
}
