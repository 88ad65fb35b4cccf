/*
 * Shows a partner's description, important information and amenities on one scrollable screen. The
 * texts come either from the partner record in the route or from the query, depending on a config
 * switch, and useTranslatedFields merges the two sources into one set of fields. The visit record
 * built here feeds the events of this screen and, through the context, those of the text
 * components below it. Hooks run before the early returns, so failure, loading and content go
 * through the same hooks in the same order.
 */
import { type NativeScrollEvent, ScrollView } from 'react-native';
import { useAnnouncement } from '@/components/hooks';
import { keyedWordsOf } from '@/components/texts';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { SubScreenHeader, SubScreenLoading } from '../shared/pieces';
import { useTrackRecord, useVisitRecord } from '../tracking';
import { Amenities, AmenitiesPlaceholder } from './amenities';
import { About, AboutPartnerTrackerContext, InfoBox, TranslateLink } from './texts';
import { useAboutPartner } from './use-about-partner';
import { useTranslatedFields } from './use-translated-fields';

/**
 * Slack in layout units, so a scroll that stops just short of the bottom still counts as reaching
 * the end.
 */
const NEAR_THE_END = 40;

/**
 * A viewport 600 high scrolled by 370 reaches 970, past 1000 - 40 = 960, and counts as the end;
 * scrolled by 350 it reaches 950 and doesn't. Content shorter than the viewport counts at any
 * offset from zero up.
 */
const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_THE_END;

function AboutPartner(props: ScreenProps<'AboutPartner'>) {
  const { partnerId, type, partner } = props.route.params;
  const { t } = useTranslation(['partner_page', 'partners_profile_mfe']);
  // When on, the texts come with the route, so the query leaves them out and the screen can draw
  // before the answer arrives.
  const hasTextsAtHand = useConfig('enableTranslatedPartnerAbout');
  const { page, hasFailed, leave } = useAboutPartner(props, !hasTextsAtHand);
  const fields = useTranslatedFields(page, partner);
  const { description, importantInformation, displayTranslated, translationLanguageCode } = fields;

  const record = useVisitRecord(partnerId, type);
  const amenities = page?.amenities?.content ?? [];
  const translated = {
    translated_description: fields.hasTranslatedDescription,
    translated_important_information: fields.hasTranslatedImportantInformation,
  };
  // The record is undefined until the page has arrived, because the amenities are known only from
  // the answer.
  useTrackRecord(
    'PV_partner_details',
    page && {
      ...record,
      ...translated,
      about: Boolean(description),
      important_information: Boolean(importantInformation),
      amenities: amenities.length > 0,
      amenities_content: amenities,
    },
  );
  useTrackRecord(
    'partner_about_display_translated',
    displayTranslated ? { partner_id: partnerId, ...translated } : undefined,
  );

  const named = { partner_name: partner?.name };
  useAnnouncement(t('accessibility.about_partner.screen_title', named));

  function toggleTranslation() {
    // Worked out before the toggle, since displayTranslated keeps this render's value and the
    // event has to carry the new one.
    const to = !displayTranslated;
    trackEvent('partner_about_toggle_translation', { partner_id: partnerId, to });
    fields.toggleIsOriginal();
  }

  // Has to come before the loading check: after a failure there is no page either, and the loading
  // view would stay up.
  if (hasFailed) return null;
  if (!page && !hasTextsAtHand) return <SubScreenLoading onBack={leave} />;

  return (
    <AboutPartnerTrackerContext value={record}>
      <SubScreenHeader
        title={keyedWordsOf(t, page?.title) ?? t('about_page.title')}
        spokenTitle={t('accessibility.about_partner.header.title', named)}
        onPress={leave}
      />
      <SafeAreaView insets={{ bottom: true }}>
        <ScrollView
          accessible={false}
          bounces={false}
          onScrollEndDrag={({ nativeEvent }) =>
            trackEvent('partner_details_scrolled', {
              ...record,
              end_page: isCloseToBottom(nativeEvent),
            })
          }
        >
          <Box pb="xxlarge">
            {description ? <About description={description} /> : null}
            {importantInformation && <InfoBox importantInformation={importantInformation} />}
            {translationLanguageCode ? (
              <TranslateLink
                displayTranslated={displayTranslated}
                translationLanguageCode={translationLanguageCode}
                onPress={toggleTranslation}
              />
            ) : null}
            {page?.amenities && (
              <Amenities
                amenities={page.amenities}
                showDivisor={Boolean(description || importantInformation)}
              />
            )}
            {!page && <AmenitiesPlaceholder />}
          </Box>
        </ScrollView>
      </SafeAreaView>
    </AboutPartnerTrackerContext>
  );
}

export default withNivraRebrandV3Theme(AboutPartner);
