/*
 * Shows a partner's opening hours: a header, one row for each day and an optional disclaimer. The
 * hook handles loading, failure and tracing, while this screen tracks the visit, announces its
 * title and picks what to render.
 */
import { ScrollView } from 'react-native';
import { useAnnouncement } from '@/components/hooks';
import { keyedWordsOf, TranslationText } from '@/components/texts';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { useTranslation } from '@/shell/i18n';
import { SubScreenHeader, SubScreenLoading } from '../shared/pieces';
import { useTrackRecord, useVisitRecord } from '../tracking';
import { Schedules } from './schedules';
import { useOpeningHours } from './use-opening-hours';

function PartnerOpeningHours({ route }: ScreenProps<'PartnerOpeningHours'>) {
  const { partnerId, partnerName, type } = route.params;
  const { t } = useTranslation('partner_page');
  const { hours, hasFailed } = useOpeningHours(route.params);
  const named = { partner_name: partnerName };

  // Unlike the about page's event, this one doesn't wait for the answer, since its record needs
  // only the id and type from the route.
  useTrackRecord('PV_partner_open_hours', useVisitRecord(partnerId, type));
  useAnnouncement(t('accessibility.opening_hours.screen_title', named));

  // Failure comes first, because hours are missing then too and the loading view would otherwise
  // stay. Nothing is drawn here, as the hook has already passed the failure on to the feedback.
  if (hasFailed) return null;
  // Once hours exist they stay on screen during a refresh, as long as the query keeps its data.
  if (!hours) return <SubScreenLoading />;

  return (
    <>
      <SubScreenHeader
        title={keyedWordsOf(t, hours.title) ?? t('opening_hours_page.title')}
        spokenTitle={t('accessibility.opening_hours.header.title', named)}
      />
      <SafeAreaView insets={{ bottom: true }}>
        <ScrollView accessible={false} bounces={false} showsVerticalScrollIndicator={false}>
          <Schedules content={hours.content ?? []} />
          {hours.disclaimer && (
            <Box mh="medium" mb="large" pv="xxsmall" ph="small" bg="neutral" bRadius="small">
              <TranslationText as={Text.Body2} label={hours.disclaimer} namespace="partner_page" />
            </Box>
          )}
        </ScrollView>
      </SafeAreaView>
    </>
  );
}

export default withNivraRebrandV3Theme(PartnerOpeningHours);
