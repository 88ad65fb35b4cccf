/*
 * Draws the content of the peak-hours sheet: a title with a close button, a section for the peak
 * hours, one for the hours outside them, and an optional main button. The texts come from the
 * service and pass through `spoken`, except those of the tags. The main button either opens a
 * Keycloak address or follows a navigation target, depending on the type of the action.
 */
import type { ReactNode } from 'react';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { TranslationAccessibleText, TranslationText } from '@/components/texts';
import { findIcon, icons } from '@/design-system/assets';
import { Box, Button, Divider, Icon, Tag, Text } from '@/design-system/kit';
import { keycloak } from '@/session/identity';
import { useTranslation } from '@/shell/i18n';
import { follow, openPartner } from '@/shell/navigation-service';
import type { CheckInSpokenTextFragment } from '../steps/documents.generated';
import type {
  CheckInPeakHoursSectionFragment,
  CheckInPeakHoursSheetFragment,
} from './documents.generated';

/**
 * The variants that may reach `Tag`. The service sends a plain string, and one that is not listed
 * here becomes undefined in `Section`.
 */
const TAG_VARIANTS = ['informative', 'neutral', 'success', 'attention'] as const;

/**
 * Maps a text of the service to the props of `TranslationAccessibleText`. A missing text gives
 * undefined props instead of throwing.
 */
const spoken = (text: CheckInSpokenTextFragment) => ({
  label: text?.value,
  accessibilityLabel: text?.accessibilityLabel,
  accessibilityHint: text?.accessibilityHint,
});

/**
 * One block with a heading, a tag and a list of details; `children` follow below the list. The
 * list announces its number of items, as `details.length`. An icon name that `findIcon` doesn't
 * know is drawn as a lock. The value of a message serves as the React key, so messages have to
 * differ within a section.
 */
function Section({
  title,
  tag,
  details,
  children,
}: CheckInPeakHoursSectionFragment & { children?: ReactNode }) {
  const { t } = useTranslation('explore_ux');
  return (
    <Box gap="xsmall">
      <Box
        flexDirection="row"
        flexWrap="wrap"
        alignItems="center"
        justifyContent="space-between"
        gap="xxsmall"
      >
        <TranslationAccessibleText
          as={Text.H5}
          bold
          accessibilityRole="header"
          {...spoken(title)}
        />
        <TranslationText
          as={Tag}
          small
          alignSelf="center"
          variant={TAG_VARIANTS.find((name) => name === tag.variant)}
          label={tag.label.value}
        />
      </Box>
      <Box
        role="list"
        accessibilityLabel={t('accessibility.list_items', { quantity: details.length })}
        gap="xsmall"
      >
        {details.map(({ iconName, message }) => (
          <Box key={JSON.stringify(message.value)} role="listitem" flexDirection="row" gap="xsmall">
            <Icon as={findIcon(iconName) ?? icons.Lock} size="large" fill="deep" />
            <Box flex={1}>
              <TranslationAccessibleText color="text.secondary" {...spoken(message)} />
            </Box>
          </Box>
        ))}
      </Box>
      {children}
    </Box>
  );
}

interface SheetProps {
  data: CheckInPeakHoursSheetFragment;
  /**
   * Needed by the link to the opening hours, and handed along when the main button navigates.
   */
  partnerId?: string;
  onClose(): void;
}

export function PeakHoursBottomSheet({ data, partnerId, onClose }: SheetProps) {
  const { t } = useTranslation('explore_ux');
  const { title, peakSection, offPeakSection, primaryAction } = data;
  // Read with `?.` because this runs in the render of the sheet itself, outside `WhatCanBeDrawn`,
  // which wraps only the two sections.
  const openingHours = offPeakSection?.viewOpeningHoursAction;

  const openGym = () => openPartner(partnerId);

  // Runs only from the main button, which is drawn only if `primaryAction` has a label, so the
  // action exists here. Once the Keycloak type has returned, TypeScript knows that the rest has
  // `screenName`, `params` and `methodType`.
  function act() {
    if (primaryAction.__typename === 'CheckInWalkInPeakHoursKeycloakAction') {
      return keycloak.openUrl({ url_id: primaryAction.urlID });
    }
    const { screenName: name, params, methodType: method } = primaryAction;
    // `follow` expects other names than the service uses, hence the renaming above. It also
    // receives `openGym`, which already knows the partner.
    follow({ name, params, method }, openGym);
  }

  return (
    <>
      <Box flexDirection="row" alignItems="center" pl="xxxlarge" pr="xsmall" pb="xxsmall">
        <Box flex={1}>
          <TranslationAccessibleText
            as={Text.Body2}
            bold
            textAlign="center"
            numberOfLines={1}
            accessibilityRole="header"
            {...spoken(title)}
          />
        </Box>
        <Button.Icon
          icon={icons.Close}
          color="primary"
          hitSlop={8}
          accessibilityLabel={t('accessibility.back_button')}
          onPress={onClose}
        />
      </Box>
      <Divider />
      <Box p="medium" gap="large">
        <WhatCanBeDrawn data={data}>
          <Section {...peakSection} />
          <Section {...offPeakSection}>
            {openingHours?.label && (
              <Box alignSelf="flex-start">
                <TranslationAccessibleText
                  as={Button.Link}
                  secondary
                  accessibilityRole="button"
                  onPress={openGym}
                  {...spoken(openingHours.label)}
                />
              </Box>
            )}
          </Section>
        </WhatCanBeDrawn>
        {primaryAction?.label && (
          <TranslationAccessibleText
            as={Button}
            full
            accessibilityRole="button"
            onPress={act}
            {...spoken(primaryAction.label)}
          />
        )}
      </Box>
    </>
  );
}
