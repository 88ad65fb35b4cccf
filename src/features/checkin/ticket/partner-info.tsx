/*
 * Draws the upper part of the ticket: the partner's logo and names, a tag about the usage, a
 * control given by the parent and, before the check-in is requested, a line of advice. A separate
 * list, `MoreInfo`, serves the confirmed ticket. The facts come from the queries as props, while
 * names, partner and state come from the check-in context, so missing facts merely leave out their
 * part.
 */
import type { ReactNode } from 'react';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { TranslationText } from '@/components/texts';
import { findIcon, icons } from '@/design-system/assets';
import { Avatar, Box, Icon, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import type { CheckInWalkInPeakHoursFragment } from '../peak-hours/documents.generated';
import { PeakHoursExtraInfo } from '../peak-hours/peak-hours-extra-info';
import { type CheckInWalkIn, useCheckIn, useStepsParams, useTicketNames } from '../state/context';
import type { CheckInProductUsageFragment } from '../steps/documents.generated';

/** What a member should know before walking in. */
export interface ProductFacts {
  /**
   * Null and undefined both mean that nothing is known, and the ticket is drawn without it.
   */
  usage?: CheckInProductUsageFragment | null;
  peakHours?: CheckInWalkInPeakHoursFragment | null;
}

/**
 * Without a tag there is no box either, or an empty outlined pill would remain in the row.
 */
function ProductRestrictionsTag({ usageTag }: Pick<CheckInProductUsageFragment, 'usageTag'>) {
  if (!usageTag) return null;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="xxxsmall"
      ph="xxsmall"
      pv="xxxsmall"
      b="small"
      bc="elements.lineAndBorders"
      bRadius="circle"
    >
      <Icon as={icons.CheckinFilled} size="small" fill="primary" />
      <TranslationText as={Text.Overline} namespace="walkin" label={usageTag.value} />
    </Box>
  );
}

/**
 * Shows one text at most, the most specific first: peak hours, then the product's own information,
 * then the general explanation. With both peak hours and usage information, the latter is not
 * shown.
 */
function ExtraInfo({ usage, peakHours }: ProductFacts) {
  const { t } = useTranslation('walkin');
  if (peakHours) return <PeakHoursExtraInfo peakHours={peakHours} />;
  if (usage?.extraInfo) {
    return (
      <TranslationText
        as={Text.Caption}
        namespace="walkin"
        label={usage.extraInfo.value}
        color="text.secondary"
      />
    );
  }
  return (
    <Text.Caption color="text.secondary">
      {t('checkin_validation.request.explanation')}
    </Text.Caption>
  );
}

/**
 * `children` is the control at the end of the row, such as the cancel button. Everything else is
 * gathered in `facts` and passed on whole to `ExtraInfo`.
 */
export function PartnerInfo({ children, ...facts }: ProductFacts & { children: ReactNode }) {
  const { state } = useCheckIn().screenState;
  const { partner } = useStepsParams();
  const { partnerName, productName } = useTicketNames();
  // Partner and product are read as one element, with a comma between them for a pause. The advice
  // below is limited to REQUEST, as it is meant for someone who has yet to decide.
  return (
    <Box gap="small">
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="xsmall">
        <Avatar src={partner?.logo} />
        <Box
          // On a narrow phone the control goes below rather than break a word of the names.
          flexGrow={1}
          flexShrink={1}
          flexBasis={112}
          accessible
          role="group"
          accessibilityLabel={`${partnerName}, ${productName}`}
        >
          <Text.Body1 bold numberOfLines={2}>
            {partnerName}
          </Text.Body1>
          <Text.Body2 numberOfLines={2}>{productName}</Text.Body2>
        </Box>
        <ProductRestrictionsTag usageTag={facts.usage?.usageTag ?? null} />
        {children}
      </Box>
      {state === 'REQUEST' && (
        <WhatCanBeDrawn data={facts.peakHours}>
          <ExtraInfo {...facts} />
        </WhatCanBeDrawn>
      )}
    </Box>
  );
}

export function MoreInfo({ extraInfo }: Partial<Pick<CheckInWalkIn, 'extraInfo'>>) {
  // Covers a missing list and an empty one, so that the parent's gap isn't spent on an empty box.
  if (!extraInfo?.length) return null;
  return (
    <Box gap="xsmall" testID="check-in-more-info">
      {extraInfo.map(({ icon, label }) => {
        // An icon name without a drawing costs just the icon, and the text still shows. The label
        // is an object, so its JSON text serves as the key, and the labels of one list should
        // differ.
        const drawing = findIcon(icon);
        return (
          <Box key={JSON.stringify(label)} flexDirection="row" alignItems="center" gap="xsmall">
            {drawing && <Icon as={drawing} size="small" fill="elements.selectionAndIcons" />}
            <TranslationText
              as={Text.Body2}
              namespace="booking"
              label={label}
              color="text.secondary"
              numberOfLines={1}
              flex={1}
            />
          </Box>
        );
      })}
    </Box>
  );
}
