/*
 * Lists a partner's products in two groups, those that the member's plan includes and those of
 * other plans. The compact form shows one group and a button to the full screen; the full form
 * shows both and a button to the plans. ProductRestrictions loads the data and decides between
 * skeleton, nothing and list, and the parts below it only lay out what they are given. Views and
 * button presses are tracked under the name of the screen that shows the section.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { SectionBand } from '@/components/wrappers';
import { Box, type BoxProps, Skeleton, Text, waiting } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { TrackInDisplay } from '../shared/in-display';
import { SpokenList } from '../shared/spoken-list';
import { useTrackingRef } from '../tracking';
import { usePartnerName, usePartnerProductRestrictions } from './queries';
import { type Product, useScreenRecord } from './restrictions';
import { ProductRestrictionsRow } from './row';

/**
 * Used by the lists and by the skeleton, so that the title keeps its place when the products
 * arrive.
 */
const TitleBox = (props: BoxProps) => <Box pt="xlarge" pb="large" ph="medium" {...props} />;

interface ProductListProps {
  title: 'title.available' | 'title.unavailable';
  products: readonly Product[];
  partnerId: string;
  children?: ReactNode;
}

function ProductList({ title, products, partnerId, children: button }: ProductListProps) {
  const { t } = useTranslation('partner_product_restrictions');
  // An empty group takes its title and its button away with it, so callers need no check of their
  // own.
  if (products.length === 0) return null;
  return (
    <Box pb="xlarge">
      <TitleBox>
        <Text.Body1 bold accessibilityRole="header">
          {t(title)}
        </Text.Body1>
      </TitleBox>
      <SpokenList items={products} keyOf={({ id }) => id} gap="xxxsmall" mb={button ? 'medium' : 0}>
        {(product, index) => (
          <ProductRestrictionsRow
            partnerId={partnerId}
            product={product}
            index={index}
            total={products.length}
          />
        )}
      </SpokenList>
      {button}
    </Box>
  );
}

/**
 * The keys double as translation keys: WayOn reads `see_more` for its text and
 * `accessibility.see_more.label` for its spoken label. Renaming one means renaming its
 * translations.
 */
const WAYS_ON = {
  see_more: { event: 'partner_p_restrictions_see_more_click', route: 'PartnerProductRestrictions' },
  see_all_plans: { event: 'partner_p_restrictions_see_plans_click', route: 'PlansCoverage' },
} as const;

function WayOn({ way, partnerId }: { way: keyof typeof WAYS_ON; partnerId: string }) {
  const { t } = useTranslation('partner_product_restrictions');
  const navigation = useNavigation();
  // Gives the route of whichever screen shows the section. Its `selectedPlanId` is passed on in
  // `go`, so the chosen plan is kept on the next screen.
  const { params } = useRoute<ScreenProps<'PartnerProductRestrictions'>['route']>();
  const record = useScreenRecord(partnerId);
  const partner = usePartnerName(partnerId);

  function go() {
    const { event, route } = WAYS_ON[way];
    trackEvent(event, record);
    navigation.navigate(route, { partnerId, selectedPlanId: params.selectedPlanId });
  }

  return (
    <Box
      as={Pressable}
      accessibilityRole="button"
      accessibilityLabel={t(`accessibility.${way}.label`)}
      accessibilityHint={t(`accessibility.${way}.supplementary`, { partner })}
      onPress={go}
      alignSelf="center"
      p="xsmall"
    >
      <Text.Body2 bold style={{ textDecorationLine: 'underline' }}>
        {t(way)}
      </Text.Body2>
    </Box>
  );
}

interface ProductRestrictionsProps {
  partnerId: string;
  hasTopSpacer?: boolean;
  /** How many products of other plans are listed; 0 lists all. */
  maxCompactUnavailable?: number;
  type?: 'compact' | 'full';
}

function ProductsWithRestrictions({
  products,
  partnerId,
  maxCompactUnavailable = 2,
  type,
}: ProductRestrictionsProps & { products: readonly Product[] }) {
  // Each product lands in exactly one group; a missing `available` counts as not included.
  const included = products.filter(({ available }) => available);
  const others = products.filter(({ available }) => !available);

  // The band separates the two groups, so it is left out when the first is empty. The button to
  // the plans belongs to the second list and disappears if all products are included.
  if (type === 'full') {
    return (
      <>
        <ProductList title="title.available" products={included} partnerId={partnerId} />
        {included.length > 0 && <SectionBand />}
        <ProductList title="title.unavailable" products={others} partnerId={partnerId}>
          <WayOn way="see_all_plans" partnerId={partnerId} />
        </ProductList>
      </>
    );
  }

  // Included products are listed without a limit, and the others only when there are none. With
  // five others, a limit of 2 gives `slice(0, 2)` and two rows, while 0 turns into `slice(0,
  // undefined)` and lists all five. The button depends on `others` alone, so it also shows under a
  // list of included products.
  const hasIncluded = included.length > 0;
  return (
    <ProductList
      title={hasIncluded ? 'title.available' : 'title.unavailable'}
      products={hasIncluded ? included : others.slice(0, maxCompactUnavailable || undefined)}
      partnerId={partnerId}
    >
      {others.length > 0 && <WayOn way="see_more" partnerId={partnerId} />}
    </ProductList>
  );
}

/**
 * Draws the same top band as the loaded section, so that the content does not jump when the
 * skeleton goes.
 */
function ProductRestrictionsLoading({ hasTopSpacer }: { hasTopSpacer?: boolean }) {
  return (
    <Box {...waiting()} pb="xlarge">
      {hasTopSpacer && <SectionBand />}
      <TitleBox>
        <Skeleton type="text" variant="body2" width="40%" color="secondary" />
      </TitleBox>
      <Skeleton width="80%" height="xxlarge" mh="medium" mv="xxsmall" color="secondary" />
      <Skeleton width="60%" height="xxlarge" mh="medium" mv="xxsmall" color="secondary" />
    </Box>
  );
}

/** The products that the member's plan includes at a partner, and those of other plans. */
export function ProductRestrictions({ type = 'compact', ...props }: ProductRestrictionsProps) {
  const { partnerId, hasTopSpacer } = props;
  const { loading, error, products } = usePartnerProductRestrictions(partnerId);
  // Has to stay above the early returns, since hooks must run on every render. `type` tells views
  // of the compact section from those of the full list.
  const eventDataRef = useTrackingRef({ ...useScreenRecord(partnerId), type });

  if (loading) return <ProductRestrictionsLoading hasTopSpacer={hasTopSpacer} />;
  // A failure hides the section without a message, which suits a section among others; the full
  // screen shows its own alert for the same query.
  if (error || !products?.length) return null;
  return (
    <TrackInDisplay event="partner_p_restrictions_view" eventDataRef={eventDataRef}>
      {hasTopSpacer && <SectionBand />}
      <ProductsWithRestrictions {...props} type={type} products={products} />
    </TrackInDisplay>
  );
}
