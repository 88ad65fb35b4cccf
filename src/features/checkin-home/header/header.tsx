/*
 * Draws the tab's top bar with a button to the usage screen and, above it, an alert about the
 * member's plan. The hook usePlanAlert loads the conditions and, depending on a config flag, asks
 * for a scheduled downgrade in a second query, then lets planAlertOf choose the alert.
 * AlertPlanComponent translates the keys that come back. A press on its button sends the alert's
 * event and then opens an account page.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { NavigationHeader } from '@/components/headers';
import { useOnForeground, useOnRefocus } from '@/components/hooks';
import { SafeAreaView } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Button, Icon, Text } from '@/design-system/kit';
import { useLazyQuery, useQuery } from '@/session/graphql';
import { keycloak } from '@/session/identity';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { ScheduledDowngradeDocument, UserConditionsDocument } from './documents.generated';
import { type AlertButton, planAlertOf } from './plan-alert';

/**
 * Gives undefined until the conditions have arrived, after an error of either query that counts,
 * and when the plan calls for no alert. The caller must still check for a message, because an
 * alert can exist for tracking alone.
 */
function usePlanAlert() {
  const isFocused = useIsFocused();
  // With the flag on, the second query isn't sent and a downgrade is recognised only by the status
  // in the conditions.
  const asksForDowngrade = !useConfig('enableDowngradeScheduledFromUserQuery');
  const enableSuspended = useConfig('enableSuspended');
  const { data, error, refetch } = useQuery(UserConditionsDocument, {
    fetchPolicy: 'network-only',
  });
  // Lazy, so that nothing is asked until the effects below call it, and then only while the tab
  // has the focus and the flag is off.
  const [askForDowngrade, asked] = useLazyQuery(ScheduledDowngradeDocument, {
    fetchPolicy: 'no-cache',
  });

  useOnForeground(refetch);
  useOnRefocus(refetch);
  // A scheduled plan change is cancelled in the browser, and returning from there doesn't change
  // the focus.
  useOnForeground(askForDowngrade, isFocused && asksForDowngrade);
  // Covers the first showing of the tab and each later gain of focus; the foreground hook above
  // covers a return to the app with the tab still in focus.
  useEffect(() => {
    if (isFocused && asksForDowngrade) askForDowngrade();
  }, [isFocused, asksForDowngrade, askForDowngrade]);

  // Drops an earlier answer, and an earlier error, if the flag is switched on after the query has
  // run. Otherwise an old error would go on hiding the alert.
  const downgrade = asksForDowngrade ? asked : undefined;
  const alert =
    error || downgrade?.error
      ? undefined
      : planAlertOf(data?.user, downgrade?.data?.scheduledDowngrade, enableSuspended);

  useEffect(() => {
    if (alert?.viewEvent) trackEvent(alert.viewEvent, alert.params);
  }, [alert, isFocused]);
  return alert;
}

function AlertPlanComponent() {
  // The alert's keys carry no namespace, so the fallback mode lets t look for each key in these
  // namespaces in turn.
  const { t } = useTranslation(['plan_management_app', 'subscription_management', 'attendance'], {
    nsMode: 'fallback',
  });
  const alert = usePlanAlert();
  if (!alert?.message) return null;
  const { message, values, hidesIcon, button, params } = alert;

  // A page is either a plain name, such as resume_subscription, or an object of token parameters,
  // as for the payment of a suspended order. Each form has its own way to open.
  function press({ event, page }: AlertButton) {
    trackEvent(event, params);
    if (typeof page === 'string') keycloak.openUrlID(page);
    else keycloak.openUrl(page);
  }

  return (
    <Box ph="xsmall" pt="xsmall" testID="plan-alert">
      <Box
        flexDirection="row"
        alignItems="center"
        gap="xxsmall"
        minHeight={52}
        ph="xsmall"
        pv="xxsmall"
        bg="attention"
        bRadius="small"
      >
        {!hidesIcon && <Icon as={icons.AlertTriangle} size="medium" fill="stamina" />}
        <Text.Body2 flex={1} accessibilityRole="alert">
          {t(message, values)}
        </Text.Body2>
        {button && (
          <Button.Text
            small
            secondary
            accessibilityHint={button.hint ? t(button.hint) : ''}
            onPress={() => press(button)}
          >
            {t(button.label)}
          </Button.Text>
        )}
      </Box>
    </Box>
  );
}

export function Header() {
  const { t } = useTranslation('product_restrictions');
  return (
    <SafeAreaView insets={{ top: true }} isFullScreen={false} backgroundColor="transparent">
      <AlertPlanComponent />
      <NavigationHeader
        background="transparent"
        kestovaIcon={{ visible: true, size: 'xlarge' }}
        renderInsets={false}
        disableAndroidBottomInset
        rightIcons={[
          {
            icon: icons.History,
            accessible: true,
            accessibilityRole: 'button',
            accessibilityLabel: t('accessibility.usage_restrictions.button'),
            onPress: () =>
              NavigationService.navigate({
                name: 'CheckInUsage',
                params: { origin: 'Attendance' },
              }),
          },
        ]}
      />
    </SafeAreaView>
  );
}
