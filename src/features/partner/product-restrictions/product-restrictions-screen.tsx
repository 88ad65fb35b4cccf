/*
 * Shows the full list of a partner's products and their restrictions under a header with a back
 * button. The screen watches the same query as the list inside it, and replaces the list with an
 * alert when that query fails. Page view and back click share one tracking ref.
 */
import { ScrollView } from 'react-native';
import { getErrorCause, NetworkOrUnknownErrorAlert } from '@/components/error-boundary';
import { useAnnouncement } from '@/components/hooks';
import { BottomSheetHost } from '@/components/sheets';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { useTranslation } from '@/shell/i18n';
import { SubScreenHeader } from '../shared/pieces';
import { trackRecord, useTrackingRef, useTrackView } from '../tracking';
import { ProductRestrictions } from './product-restrictions';
import { usePartnerName, usePartnerProductRestrictions } from './queries';
import { useScreenRecord } from './restrictions';

function PartnerProductRestrictions({
  route,
  navigation,
}: ScreenProps<'PartnerProductRestrictions'>) {
  const { partnerId } = route.params;
  const { t } = useTranslation(['partner_product_restrictions', 'explore_ux']);
  const partner = usePartnerName(partnerId);
  // The products are not taken from here: ProductRestrictions calls the same hook with the same id
  // and reads them itself. This call supplies the error and the means to try again.
  const { error, refetch, refresh } = usePartnerProductRestrictions(partnerId);
  const recordRef = useTrackingRef(useScreenRecord(partnerId));

  useTrackView('PV_partner_product_restrictions_page', recordRef);
  // The name comes from a query of its own, so the label is undefined at first and becomes a text
  // once the name is known.
  useAnnouncement(partner && t('accessibility.page.label', { partner }));

  function handleBackPress() {
    // Tracked ahead of `goBack`, while this screen is still the current one.
    trackRecord('page_back_click', recordRef);
    navigation.goBack();
  }

  return (
    <BottomSheetHost>
      <SafeAreaView insets={{ bottom: true }}>
        <SubScreenHeader
          title={t('screen.title')}
          background="transparent"
          onPress={handleBackPress}
        />
        {error ? (
          <NetworkOrUnknownErrorAlert
            errorCause={getErrorCause(error)}
            onRefresh={() => refetch()}
            refresh={refresh}
          />
        ) : (
          <ScrollView>
            <ProductRestrictions partnerId={partnerId} type="full" />
          </ScrollView>
        )}
      </SafeAreaView>
    </BottomSheetHost>
  );
}

export default withNivraRebrandV3Theme(PartnerProductRestrictions);
