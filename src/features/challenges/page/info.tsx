/*
 * Draws the top of the challenge page: cover image, title, promoter, status tag and the list of
 * facts. Info takes the details, asks the info-texts helpers for translation keys and renders
 * them. The facts come either from a fragment section, formatted here in the app, or from the
 * ready-made options in the details, depending on a config switch.
 */
import { BOLD_MARK, boldValue, MarkedText } from '@/components/challenge';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { RemoteImage } from '@/components/media';
import { TranslationText } from '@/components/texts';
import { Box, Tag, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { openPartner } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { InfoLines } from '../shared/pieces';
import { getChallengeIsEnded, PromotedBy, toVariant } from '../vocabulary';
import { type ChallengeDetails, pageEventParams } from './details';
import { formatChallengeInfo, getPromotedByTranslation, getStatusByValue } from './info-texts';

function PartnerLink({ name, partnerId }: { name: string; partnerId: string | null }) {
  const { t } = useTranslation('challenge');

  // The click is tracked before the partner page opens; the two calls carry different labels, one
  // for the event and one as the entry point of the new page.
  function open() {
    trackEvent('partner_name_click', { ...pageEventParams, label: 'challenges' });
    openPartner(partnerId, { tracking: { entryPoint: 'promoted_by_tag_challenge_page_press' } });
  }

  // The translated sentence receives BOLD_MARK in place of the name, and the name itself travels
  // in linkTexts. The vertical padding of 10 enlarges the touch area, and the margin of -10 takes
  // the same amount back so that the neighbours don't move.
  return (
    <Box testID="partnerNameLink" accessibilityRole="link" onPress={open} pv={10} mv={-10}>
      <MarkedText color="text.secondary" textAlign="center" linkTexts={boldValue(name)} underlined>
        {t('challenge_page.owned_by.partner.name', { name: BOLD_MARK })}
      </MarkedText>
    </Box>
  );
}

function Facts({ details }: { details: ChallengeDetails }) {
  const buildsOwnLines = useConfig('challengePageFragmentsEnabled');
  const facts = details.fragmentSections?.find(
    (section) => section.__typename === 'InfoOptionsChallengeSection',
  );
  // Both conditions are needed: with the switch on but no InfoOptionsChallengeSection in the
  // answer, the list still falls back to details.options.
  const lines =
    buildsOwnLines && facts
      ? formatChallengeInfo(facts.sectionData, details.type, details.metric)
      : details.options;
  // The comparison yields false for an empty list, which React skips. A bare length would yield 0,
  // and React Native can't render a number outside a text element.
  return lines.length > 0 && <InfoLines lines={lines} />;
}

export function Info({ details }: { details: ChallengeDetails }) {
  const { t } = useTranslation('challenge');
  const greysWhenEnded = useConfig('enableGrayscaleChallengeImage');
  const { status, promotedBy, creatorName } = details;
  // Either this text or PartnerLink appears, not both: a partner with a name makes the promoter
  // undefined and shows the link, a partner without one gets the fallback text and no link.
  const promoter = getPromotedByTranslation(promotedBy, creatorName);
  const tag = status && getStatusByValue(status.value);

  return (
    <>
      <RemoteImage
        uri={details.coverUrl}
        priority="high"
        grayscale={greysWhenEnded && getChallengeIsEnded(status)}
        width="100%"
        aspectRatio={2}
        bg="clear"
      />
      <Box p="medium" gap="medium">
        <Box gap="xxsmall">
          <TranslationText
            as={Text.Display2}
            namespace="challenge_info"
            label={details.translatableTitle}
            textAlign="center"
            accessibilityRole="header"
          />
          {promoter && (
            <TranslationText
              namespace="challenge"
              label={promoter}
              color="text.secondary"
              textAlign="center"
            />
          )}
          {promotedBy === PromotedBy.PARTNERS && creatorName ? (
            <PartnerLink name={creatorName} partnerId={details.ownerEntityId} />
          ) : null}
          {tag && (
            <Tag.Informative
              small
              variant={toVariant(tag.variant)}
              alignSelf="center"
              testID="challenge-status"
            >
              {t(tag.label)}
            </Tag.Informative>
          )}
        </Box>
        <WhatCanBeDrawn data={details}>
          <Facts details={details} />
        </WhatCanBeDrawn>
      </Box>
    </>
  );
}
