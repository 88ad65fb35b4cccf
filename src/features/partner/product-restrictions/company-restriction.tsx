/*
 * Shows the restriction that a plan puts on a product: a small tag for the product's row, and the
 * content of the sheet that explains it. Both draw the same round icon, chosen by the kind of
 * restriction. The texts are picked by joining the kind, the availability and the period into a
 * translation key.
 */
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import { useUser } from '@/session/user-provider';
import { useTranslation } from '@/shell/i18n';
import { CloseSheetButton } from '../shared/pieces';
import type { CompanyKind, Limit, Product } from './restrictions';

/**
 * A new kind in COMPANY_KINDS needs an entry here as well, because CompanyRestrictionIcon looks it
 * up without a fallback.
 */
const LOOKS = {
  premium_class: { icon: icons.Crown, ground: 'upliftNew' },
  private_session: { icon: icons.UserFilled, ground: 'brandingVerve' },
} as const;

function CompanyRestrictionIcon({ kind, size }: { kind: CompanyKind; size: 'xsmall' | 'xxlarge' }) {
  const { icon, ground } = LOOKS[kind];
  return (
    <Box
      width={size}
      height={size}
      alignItems="center"
      justifyContent="center"
      bRadius="circle"
      bg={ground}
      testID="CompanyRestrictionIconContainer"
    >
      <Icon as={icon} fill="white" size={size === 'xsmall' ? 'xxsmall' : 'large'} />
    </Box>
  );
}

export function CompanyRestrictionTag({ kind }: { kind: CompanyKind }) {
  const { t } = useTranslation('partner_product_restrictions');
  return (
    <Box flexDirection="row" alignItems="center" gap="xxxsmall" mb="xxxsmall">
      <Text.Caption>{t(`restrictions.company.type.${kind}`)}</Text.Caption>
      <CompanyRestrictionIcon kind={kind} size="xsmall" />
    </Box>
  );
}

interface CompanyRestrictionDetailsProps {
  product: Product;
  kind: CompanyKind;
  limit: Limit;
  onClose: () => void;
}

/** Explains how often a plan allows the product: the member's own, or the one that includes it. */
export function CompanyRestrictionDetails({
  product: { available, availableFrom },
  kind,
  limit: { period, count },
  onClose,
}: CompanyRestrictionDetailsProps) {
  const { t } = useTranslation('partner_product_restrictions');
  const ownPlan = useUser().user?.planInformation?.title;
  // An available product names the member's own plan, and falls back to `availableFrom` when that
  // title is missing. An unavailable one skips the own plan: with own plan A and `availableFrom`
  // B, the text names B.
  const plan = (available && ownPlan) || availableFrom?.name;
  // Keys are put together at run time, so a new kind or period needs its translations first. An
  // unavailable `premium_class` with period `month` reads
  // `restrictions.company.description.premium_class.unavailable.month`.
  const text = (key: string) => t(`restrictions.company.${key}`, { plan, count });

  return (
    <>
      <Box
        flexDirection="row"
        alignItems="center"
        ph="medium"
        pb="small"
        borderBottomWidth="small"
        bc="lightNew"
      >
        <Text.Body2 bold flex={1} ml="xxlarge" textAlign="center" accessibilityRole="header">
          {text(available ? `modal.${kind}` : 'title.unavailable')}
        </Text.Body2>
        <CloseSheetButton label={t('accessibility.bottomsheet.close.label')} onPress={onClose} />
      </Box>
      <Box gap="medium" ph="medium" pt="xsmall" pb="xlarge" mt="xsmall">
        <CompanyRestrictionIcon kind={kind} size="xxlarge" />
        <Text.H5>{text(`title.${kind}`)}</Text.H5>
        <Text.Body1 color="deep">
          {text(`description.${kind}.${available ? '' : 'unavailable.'}${period}`)}
        </Text.Body1>
      </Box>
    </>
  );
}
