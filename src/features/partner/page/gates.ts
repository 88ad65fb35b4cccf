/*
 * Turns configuration switches and partner data into decisions about what the partner page shows.
 * Each hook returns finished flags or values, so components don't need to combine switches
 * themselves. The two experiments share one membership test and keep being selected apart from
 * being shown.
 */
import { useScreenReader } from '@/components/hooks';
import type { AnalyticsParams } from '@/platform/analytics';
import { os } from '@/platform/os';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { PartnerExclusivityType } from '../shared/partner-types';
import { useTrackRecord } from '../tracking';
import type { PartnerDetailsQuery } from './documents.generated';
import { pageOf } from './types';

/**
 * A value that isn't an array counts as an empty list, and a missing or empty key is never listed.
 */
const isListed = (list: unknown, partnerKey: string | undefined) =>
  Boolean(partnerKey) && Array.isArray(list) && list.includes(partnerKey);

/**
 * Whether to show the peak hours. The view is also tracked for selected partners that don't show
 * them, because those are the experiment's control group.
 */
export function usePeakHoursExperiment(partnerKey?: string, record?: AnalyticsParams) {
  const isSelected = isListed(useConfig('peakHoursSelectedPartners'), partnerKey);
  useTrackRecord('PV_partner_page_peak_hours', isSelected ? record : undefined);
  // The configuration hook stands before the &&. In the other order it would be skipped for
  // partners that aren't selected, and the order of hooks would change.
  return useConfig('enablePartnerPeakHours') && isSelected;
}

export function useProfessionalPhotos(partnerKey: string | undefined) {
  const isSelected = isListed(useConfig('professionalPhotosSelectedPartners').partners, partnerKey);
  const isShown = useConfig('enablePartnerProfessionalPhotos') && isSelected;
  return {
    partnerHasProfessionalPhotos: isShown,
    // Sends both flags, so a selected partner with the switch off can be told from one that isn't
    // selected.
    trackProfessionalPhotos: (partnerId: string | undefined) =>
      trackEvent('partner_page_professional_photos', {
        partner_id: partnerId,
        screen: 'partner_page',
        displayed_professional_photos: isShown,
        is_selected_professional_photos_partner: isSelected,
      }),
  };
}

export function useExclusivityConfig(type: string | null | undefined) {
  const isOn = useConfig('enableExclusivePartners');
  const isOnInMoreCountries = useConfig('enableExclusivePartnersExtendedCountryList');
  const isFeatured = (isOn || isOnInMoreCountries) && type === PartnerExclusivityType.CONTRACTUAL;
  // The screen reader hook comes first, so it runs on every platform. For a contractual partner
  // with a switch on, this flag chooses between the two displays: true gives the tag, false the
  // featured gallery.
  const hasIosScreenReader = useScreenReader() && os === 'ios';
  return {
    enableExclusivityAnimatedTag: useConfig('enableExclusivityAnimatedTag'),
    showFeaturedGallery: isFeatured && !hasIosScreenReader,
    showContractualExclusivityTag: isFeatured && hasIosScreenReader,
    showOnlyAtExclusivityTag: type === PartnerExclusivityType.ONLY_AT,
  };
}

/**
 * The rows of the page. With translations on, the "about" row quotes the translated description.
 */
export function useOptions(data: PartnerDetailsQuery | undefined) {
  const isTranslating = useConfig('enableTranslatedPartnerAbout');
  const options = pageOf(data)?.details?.options ?? null;
  if (!isTranslating || !options) return { options, displayingTranslatedDescription: false };

  const { original, translations } = data?.partner?.description ?? {};
  // Only the first translation is used, and only if the original names its language. An original
  // "Gym" in "en" with the translation "Academia" gives "Academia" and true; without translations
  // it gives "Gym" and false.
  const translation = original?.languageCode ? translations?.[0] : undefined;
  const subtitle = (translation ?? original)?.value ?? null;
  // The options are copied because they belong to the query's answer. A missing "about" row stays
  // missing.
  return {
    options: { ...options, about: options.about && { ...options.about, subtitle } },
    displayingTranslatedDescription: Boolean(translation),
  };
}
