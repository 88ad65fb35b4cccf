/*
 * Holds the text blocks of a partner's about page: a description that folds, a box of important
 * information with links, and the link that switches between original and translation. The first
 * two read the visit record from the context here and spread it into their events, so the screen
 * needn't pass it to them. The translation link keeps no state and only calls back.
 */
import { createContext, use, useState } from 'react';
import { ShowHide } from '@/components/expandable-text';
import { HyperLink, useOpenExternalUrl } from '@/components/links';
import { type ServerText, TranslationText } from '@/components/texts';
import { Box, Button, Text } from '@/design-system/kit';
import type { AnalyticsParams } from '@/platform/analytics';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { ownText } from './use-translated-fields';

/**
 * Height up to which the description shows while folded.
 */
const MAX_HEIGHT = 192;

/**
 * Undefined outside a provider. Spreading undefined adds nothing, so events are then still sent,
 * only without the visit's parameters.
 */
export const AboutPartnerTrackerContext = createContext<AnalyticsParams | undefined>(undefined);

export function About({ description }: { description: string }) {
  const record = use(AboutPartnerTrackerContext);
  // Zero until the text has been laid out; onLayout then stores the real height, which ShowHide
  // gets beside the limit of 192.
  const [height, setHeight] = useState(0);

  // Gets the new state from ShowHide, so opening reports show_more and closing reports show_less.
  const report = (isOpened: boolean) =>
    trackEvent('partner_details_inspected', {
      ...record,
      detail_inspected: isOpened ? 'show_more' : 'show_less',
    });

  return (
    <Box ph="medium" pt="xlarge">
      <ShowHide
        accessible={false}
        maxHeight={MAX_HEIGHT}
        currentlyHeight={height}
        seeMoreMessageKey={{ ...ownText('show_more'), namespace: 'partner_page' }}
        seeLessMessageKey={{ ...ownText('show_less'), namespace: 'partner_page' }}
        onShowMore={report}
      >
        <Text.Body1 onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          {description}
        </Text.Body1>
      </ShowHide>
    </Box>
  );
}

export function InfoBox({
  importantInformation: { label, content },
}: {
  /**
   * Both parts may be null on their own, as in the server's answer.
   */
  importantInformation: { label: ServerText | null; content: string | null };
}) {
  const record = use(AboutPartnerTrackerContext);
  const openUrl = useOpenExternalUrl({
    sentryEnabledToggleConfig: 'enablePartnerPageUrlLogToSentry',
    shouldThrow: true,
  });

  // A link that begins with http: or tel: is dropped here, without an event.
  function handleUrlPress(link: string) {
    // Partners write these texts, so only secure links are opened.
    if (!link.startsWith('https://')) return;
    // Both handlers go to a single then, so one press leads to one of the two events. With a
    // separate catch, an error thrown while reporting a success would also be reported as a failed
    // link.
    openUrl(link).then(
      () => trackEvent('partner_details_link_click', { ...record, link }),
      (error) => trackEvent('partner_details_link_click_error', { ...record, link, error }),
    );
  }

  return (
    <Box mh="medium" mt="xlarge" pv="xlarge" ph="large" bg="clear" bRadius="regular">
      <TranslationText
        as={Text.Body2}
        bold
        label={label}
        namespace="partner_page"
        mb="large"
        accessibilityRole="header"
      />
      <HyperLink
        as={Text.Body2}
        color="deep"
        linkStyle={{ textDecorationLine: 'underline' }}
        onPress={handleUrlPress}
      >
        {content}
      </HyperLink>
    </Box>
  );
}

/**
 * The code names the language of the translation, not that of the original.
 */
interface TranslateLinkProps {
  displayTranslated: boolean;
  translationLanguageCode: string;
  onPress: () => void;
}

export function TranslateLink({
  displayTranslated,
  translationLanguageCode: code,
  onPress,
}: TranslateLinkProps) {
  const { t } = useTranslation(['partner_page', 'code_cross'], { nsMode: 'fallback' });
  // Keys use lower case and underscores: pt-BR is looked up as languages.pt_br. The raw code is
  // the default text, so a language without a key still shows as pt-BR.
  const language = t(`languages.${code.replaceAll('-', '_').toLowerCase()}`, code);
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      gap="xxsmall"
      mh="medium"
      mt="large"
    >
      {displayTranslated && <Text.Caption>{t('about_page.translations_disclaimer')}</Text.Caption>}
      <Button.Link small secondary onPress={onPress}>
        {displayTranslated
          ? t('about_page.show_original')
          : t('about_page.see_translation', { language })}
      </Button.Link>
    </Box>
  );
}
