/*
 * Renders one product with its availability, the partner's limit and the kind of plan restriction.
 * When the plan restriction has a limit, a press opens a sheet that explains it; otherwise the row
 * acts as plain text. A ref remembers whether the sheet is open, so that each closing is tracked
 * once, whichever way it happens. Clicks on the row, on the limit tag and on closing share one
 * tracking record.
 */
import { useRef } from 'react';
import { DynamicBottomSheetModal, type DynamicBottomSheetModalHandle } from '@/components/sheets';
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import { Tag } from '@/design-system/material';
import { Pressable } from '@/platform/press-guard';
import { type Translate, useTranslation } from '@/shell/i18n';
import { placeText } from '../shared/spoken-list';
import { TrackClickEvent } from '../shared/track-click-event';
import { trackRecord, useTrackingRef } from '../tracking';
import { CompanyRestrictionDetails, CompanyRestrictionTag } from './company-restriction';
import { type Product, restrictionsOf, useScreenRecord } from './restrictions';

interface RowProps {
  partnerId: string;
  product: Product;
  index: number;
  total: number;
}

/**
 * Composes what a screen reader says for the row as a whole; the limit tag is hidden from it
 * because its content is already part of this label.
 */
function spokenOf(t: Translate, { product, index, total }: RowProps) {
  const { partnerLimit, companyKind, companyLimit } = restrictionsOf(product);
  const { name, available } = product;
  const plan = product.availableFrom?.name;
  const partner = 'accessibility.restrictions.partner';
  // Without a kind this key would end in `undefined`, but it is never used then: the label checks
  // `companyKind`, and the hint checks `companyLimit`, which exists only along with a kind.
  const company = `accessibility.restrictions.company.type.${companyKind}`;

  // Parts that do not apply are falsy and are filtered out before joining. An available product
  // with a partner limit and no company restriction keeps two parts, its place in the list and its
  // name with the limit.
  const parts = [
    placeText(t, index, total),
    partnerLimit
      ? t(`${partner}.available.${partnerLimit.period}.label`, {
          product: name,
          count: partnerLimit.count,
        })
      : name,
    companyKind && t(`${company}.label`),
    !available && plan && t(`${partner}.unavailable.label`, { plan }),
  ];
  return {
    accessibilityLabel: parts.filter(Boolean).join('. '),
    accessibilityHint:
      companyLimit && t(`${company}${available ? '' : '.unavailable'}.supplementary`, { plan }),
  };
}

export function ProductRestrictionsRow(props: RowProps) {
  const { partnerId, product } = props;
  const { id, name, available, availableFrom } = product;
  const { partnerLimit, companyKind, companyLimit, trackedType } = restrictionsOf(product);
  const { t } = useTranslation('partner_product_restrictions');
  const sheet = useRef<DynamicBottomSheetModalHandle>(null);
  // A ref and not state, because the second call of `handleCloseModal` must see the change at
  // once, and nothing on screen depends on it.
  const isOpen = useRef(false);
  // `type` is left out entirely for a product without a known restriction, instead of being sent
  // as undefined.
  const trackEventRef = useTrackingRef({
    ...useScreenRecord(partnerId),
    product_id: id,
    available,
    ...(trackedType && { type: trackedType }),
  });

  function handleOpenModal() {
    trackRecord('partner_p_restrictions_product_click', trackEventRef);
    // Checked after tracking, so that presses on rows without a sheet are counted too.
    if (!companyLimit) return;
    isOpen.current = true;
    sheet.current?.presentModal();
  }

  /** Called by the close button, and again when the sheet has closed. */
  function handleCloseModal() {
    // The close button tracks, then dismisses the sheet; the `onDismiss` that follows finds the
    // flag cleared and stops here. If the sheet is dismissed in another way, `onDismiss` is the
    // first call and does the tracking. Clearing the flag before dismissing is what keeps it to
    // one event.
    if (!isOpen.current) return;
    isOpen.current = false;
    trackRecord('partner_p_restrictions_close_modal_click', trackEventRef);
    sheet.current?.dismissModal();
  }

  const ink = available ? 'staminaNew' : 'deepNew';
  // A row without a company limit stays pressable for tracking, but gets the text role, no tab
  // stop, no fading and a plain cursor, so that it does not promise an action.
  return (
    <>
      <Box
        as={Pressable}
        {...spokenOf(t, props)}
        accessibilityRole={companyLimit ? 'button' : 'text'}
        tabIndex={companyLimit ? 0 : -1}
        onPress={handleOpenModal}
        flexDirection="row"
        alignItems="flex-start"
        gap="xxsmall"
        ph="medium"
        pv="small"
        style={({ pressed }) => (companyLimit ? pressed && { opacity: 0.2 } : { cursor: 'auto' })}
      >
        <Icon
          aria-hidden
          as={available ? icons.CheckedFull : icons.Lock}
          size="medium"
          fill={ink}
          mt={2}
        />
        <Box flex={1} gap="xxxsmall">
          <Text.Body1 color={ink}>{name}</Text.Body1>
          {companyKind && <CompanyRestrictionTag kind={companyKind} />}
          {!available && availableFrom?.name ? (
            <Tag small variant="attention">
              {t('availability', { plan: availableFrom.name })}
            </Tag>
          ) : null}
        </Box>
        {partnerLimit && (
          <TrackClickEvent
            aria-hidden
            event="partner_p_restrictions_restriction_click"
            trackEventDataRef={trackEventRef}
          >
            <Tag variant="informative">
              {t(`restrictions.partner.${partnerLimit.period}`, { count: partnerLimit.count })}
            </Tag>
          </TrackClickEvent>
        )}
      </Box>
      {companyKind && companyLimit && (
        <DynamicBottomSheetModal
          ref={sheet}
          testID="CompanyRestrictionBottomSheet"
          onDismiss={handleCloseModal}
        >
          <CompanyRestrictionDetails
            product={product}
            kind={companyKind}
            limit={companyLimit}
            onClose={handleCloseModal}
          />
        </DynamicBottomSheetModal>
      )}
    </>
  );
}
