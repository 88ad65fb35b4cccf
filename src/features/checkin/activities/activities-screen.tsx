/*
 * Lists the products of the partner in the route params and opens the check-in steps for the one
 * pressed. The params are unchecked data, so readPartner first turns them into a partner or
 * undefined. Without a partner nothing is drawn and the member is sent on by goToAttendance.
 */
import { Fragment, useEffect } from 'react';
import { ScrollView } from 'react-native';
import { NavigationHeader, NavigationHeading } from '@/components/headers';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box, Divider, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { trackEvent } from '@/shell/reporting';
import { goToAttendance } from '../core/handle-feedback';
import { CHECK_IN_STEPS_ORIGIN } from '../core/origins';
import { checkinWalkinDataTracker, useUserTrackerData } from '../core/tracker-data';
import { ProductRow } from './product-row';
import { readPartner } from './read-partner';
import { useNavigateToCheckInSteps } from './use-navigate-to-check-in-steps';

/** The activities of a partner for which a member can check in without booking. */
function CheckInActivities({ route, navigation }: ScreenProps<'CheckInActivities'>) {
  const { trackerData } = useUserTrackerData();
  const { navigateToCheckInSteps } = useNavigateToCheckInSteps();
  // Undefined if the id, the name or the product array is missing. An empty array is enough and
  // gives a screen without rows.
  const partner = readPartner(route.params?.partner);
  // Later spreads win, so a label in trackerData would replace the one passed in.
  const track = (name: string, label: string) =>
    trackEvent(name, { label, ...checkinWalkinDataTracker, ...trackerData });

  useEffect(() => {
    if (partner) track('PV_checkin_activities', 'checkin_walkin');
    else goToAttendance();
  });
  // Returning null does not stop the effect above, which is what leads the member away.
  if (!partner) return null;

  function onNavigationPress() {
    trackEvent('checkin_back_home_selected', { label: 'checkin_activities' });
    navigation.goBack();
  }

  return (
    <SafeAreaView insets={{ bottom: true }} testID="check-in-activities">
      <NavigationHeader background="white" variant="vibin" onPress={onNavigationPress} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <NavigationHeading
          title={partner.name}
          subtitle={partner.address}
          avatar={partner.logo}
          circleAvatar
        />
        <Box ph="medium" mt="xsmall">
          <Text.SectionTitle accessibilityRole="header" mv="xxsmall">
            {partner.title}
          </Text.SectionTitle>
          {partner.products.map((product) => (
            <Fragment key={product.id}>
              <ProductRow
                product={product}
                onPress={() => {
                  // Sent before the navigation, so the choice is also reported for a member
                  // without a plan, for whom the next call does nothing.
                  track('checkin_activity_selected', 'checkin_activities');
                  // The whole partner is handed over, but the hook picks out id, name and logo, so
                  // the address and the product list do not reach the next screen.
                  navigateToCheckInSteps({
                    partner,
                    product,
                    origin: CHECK_IN_STEPS_ORIGIN.CheckInActivities,
                  });
                }}
              />
              <Divider />
            </Fragment>
          ))}
        </Box>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Only the wrapped screen is exported, so it cannot be used without the theme wrapper.
 */
export default withNivraRebrandV3Theme(CheckInActivities);
