/*
 * Shows the products of one partner in a bottom sheet and opens the check-in steps for the one
 * that is pressed. The caller owns both the visibility and the partner, and nothing is drawn
 * without a partner. Closing only hides the sheet, while choosing a product also clears the
 * partner. The trace of the partner press stops when the sheet's content is laid out.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView } from 'react-native';
import { A11y, type A11yHandle } from '@/components/accessibility';
import { ModalBottomSheet } from '@/components/sheets';
import { icons } from '@/design-system/assets';
import { Avatar, Box, Icon, Tag, Text } from '@/design-system/kit';
import { checkinWalkinDataTracker, useUserTrackerData } from '@/features/checkin';
import { Pressable } from '@/platform/press-guard';
import { TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { CloseButton } from '../cards/close-button';
import type { NearbyPartnerFragment as Partner } from './documents.generated';
import { openCheckInSteps } from './use-partner-selection';

/**
 * Derived from the query's fragment, so it follows the fields that are requested there.
 */
type WalkInProduct = NonNullable<Partner['walkInProducts']>['products'][number];

function Product({
  product: { name, enabled },
  onPress,
}: {
  product: WalkInProduct;
  onPress: () => void;
}) {
  const { t } = useTranslation('attendance');
  // An enabled product uses accessibility.checkin_button_company, a disabled one the same key with
  // _not_available at its end. A search for the longer key does not lead here.
  const label = `accessibility.checkin_button_company${enabled ? '' : '_not_available'}`;
  return (
    <Box
      as={Pressable}
      flexDirection="row"
      alignItems="center"
      minHeight="xxxlarge"
      ph="small"
      pv="xsmall"
      mb="xxsmall"
      bRadius="small"
      borderWidth="small"
      borderColor="elements.lineAndBorders"
      disabled={!enabled}
      accessibilityRole="button"
      accessibilityLabel={t(label, { category: name })}
      accessibilityHint={enabled ? t('accessibility.checkin_button_company_hint') : ''}
      onPress={onPress}
    >
      <Box flex={1} gap="xxxsmall">
        <Text.Body1 numberOfLines={2} color={enabled ? 'secondary' : 'text.secondary'}>
          {name}
        </Text.Body1>
        {!enabled && (
          <Tag small variant="attention" maxWidth={180}>
            {t('product_restrictions.not_available')}
          </Tag>
        )}
      </Box>
      <Icon as={icons.ChevronRight} fill={enabled ? 'secondary' : 'text.disabled'} />
    </Box>
  );
}

function ProductsModalHeader({ partner, onClose }: { partner: Partner; onClose: () => void }) {
  const { t } = useTranslation('attendance');
  const close = useRef<A11yHandle>(null);
  // Runs once per mount because of the empty dependency list, and gives the close button the
  // focus. The optional call covers a ref that is not set.
  useEffect(() => close.current?.focus(), []);
  return (
    <Box alignItems="center" pt="xxsmall" pb="medium" gap="xsmall">
      <A11y.Index index={0} ref={close} style={{ position: 'absolute', top: 0, right: 0 }}>
        <CloseButton
          testID="product-modal-close-button"
          label={t('accessibility.close_button', { company: partner.name })}
          onPress={onClose}
        />
      </A11y.Index>
      <Avatar src={partner.logo} />
      <Box accessible alignSelf="stretch" gap="xxxsmall">
        <Text.H5 numberOfLines={1} textAlign="center">
          {partner.name}
        </Text.H5>
        <Text.Caption numberOfLines={1} textAlign="center" color="text.secondary">
          {partner.address}
        </Text.Caption>
      </Box>
    </Box>
  );
}

interface ProductsModalProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  partner: Partner | undefined;
  setPartner: (partner: undefined) => void;
}

/** A sheet in which the member chooses an activity of the partner. */
export function ProductsModal({
  isVisible,
  setIsVisible,
  partner,
  setPartner,
}: ProductsModalProps) {
  const { t } = useTranslation('attendance');
  const { trackerData } = useUserTrackerData();
  // Shared by the view event and the choice event. The order counts: plan_currency has to follow
  // trackerData, whose object of the same name it replaces with the prefix alone.
  const about = {
    ...checkinWalkinDataTracker,
    ...trackerData,
    plan_currency: trackerData.plan_currency.currencyPrefix,
    partner_id: partner?.id,
  };

  // An effect event reads the latest tracker data without being a dependency, so data that changes
  // while the sheet is open does not send a second view.
  const noteShown = useEffectEvent(() =>
    trackEvent('PV_checkin_activities', { label: 'checkin_walkin', ...about }),
  );
  useEffect(() => {
    // Closing leaves the partner set, so both values are checked. Opening the sheet again for the
    // same partner counts as a new view, because isVisible was false in between.
    if (isVisible && partner) noteShown();
  }, [isVisible, partner]);

  // Has to stay below the hooks, which React needs in the same order on every render.
  if (!partner) return null;

  // The partner stays set, so the sheet remains mounted with isVisible false. Clearing it here
  // would make the component return null at once.
  function dismiss() {
    trackEvent('checkin_back_home_selected', { label: 'checkin_activities' });
    setIsVisible(false);
  }

  // As a const arrow function it keeps the narrowing of partner from the check above, which a
  // hoisted function declaration would lose. Clearing the partner does not disturb the steps after
  // it, since they read the value of this render.
  const choose = (product: WalkInProduct) => {
    PerformanceTraces.startTraceWithAttributes(TRACES.SHOW_CHECKIN_WALKIN_CONFIRM, [
      { key: 'origin', value: 'partner_products' },
    ]);
    setIsVisible(false);
    setPartner(undefined);
    trackEvent('checkin_activity_selected', {
      label: 'checkin_activities',
      ...about,
      product_id: product.id,
    });
    openCheckInSteps('booking_in_spotlight', partner, product);
  };

  return (
    <ModalBottomSheet
      isVisible={isVisible}
      onClose={dismiss}
      accessibilityLabel={t('accessibility.modal_name', { company: partner.name })}
    >
      <Box
        flex={1}
        ph="medium"
        testID="ProductsModalContainer"
        onLayout={() => PerformanceTraces.stopTracing(TRACES.PARTNER_SELECTED)}
      >
        <ProductsModalHeader partner={partner} onClose={dismiss} />
        <ScrollView style={{ maxHeight: 250 }} bounces={false} showsVerticalScrollIndicator={false}>
          {partner.walkInProducts?.products.map((product) => (
            <Product key={product.id} product={product} onPress={() => choose(product)} />
          ))}
        </ScrollView>
      </Box>
    </ModalBottomSheet>
  );
}
