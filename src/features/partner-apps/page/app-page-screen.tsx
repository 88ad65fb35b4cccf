/*
 * Draws one app's page: gallery, description, activities and activation steps in a scroll view,
 * with the activation and offer buttons below it. useAppPage loads the data and decides what the
 * buttons may offer; the screen turns its result into one of three states, which are nothing after
 * a failure, a shimmer while waiting, or the page. Tracker parameters go down to the sections
 * through AppTrackerContext. One scroll value links the scroll view, the gradient header and the
 * check for whether the activities are in view.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageShimmer } from '@/components/animations';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { GradientHeader, NavigationHeader, NavigationHeading } from '@/components/headers';
import { accessibilityKinds, useAccessibility } from '@/components/hooks';
import { useInView } from '@/components/in-view';
import { useShareIcon } from '@/components/share-icon';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box } from '@/design-system/kit';
import { OfferDetailsButton } from '@/features/plans';
import type { ScreenProps } from '@/navigation/routes';
import { accessibility } from '@/platform/accessibility';
import { LiveScrollView, useLiveValue } from '@/platform/live-values';
import { AccessInfoService } from '@/session/tokens';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { ActivateButton } from '../activation/activate-button';
import { AppTrackerContext } from '../tracking';
import { AboutRow, Activities, Carousel, HowToActivate } from './sections';
import { useAppPage } from './use-app-page';

/** The page of a wellness app. */
function AppPage({ navigation, route: { params } }: ScreenProps<'AppPage'>) {
  // With the fallback mode, a key missing from the first namespace is looked up in the following
  // ones, so the order of the list decides which text wins.
  const { t } = useTranslation(
    ['partner_apps', 'partner_page', 'code_cross', 'plan_management_app', 'booking'],
    { nsMode: 'fallback' },
  );
  // The route parameters go in whole, because the hook reads slug, plan, shareId and origin from
  // them.
  const { page, hasFailed, userId, trackerParams, button, eligibilityType } = useAppPage(params);
  const app = page?.app;
  const scrollY = useLiveValue(0);
  // The ref must sit on a real native view to be measured. That is why the View around the
  // activities sets collapsable to false; Android may otherwise flatten it away.
  const [activitiesView] = useInView(scrollY, () =>
    trackEvent('partner_activities_inspected', trackerParams),
  );
  // The hook runs before the page has loaded, hence the optional access throughout. Sharing needs
  // both a name and a link; if either is missing the icon is disabled, and the header then gets an
  // empty list of icons instead of a greyed one.
  const { icon: shareIcon } = useShareIcon({
    title: t('share.button'),
    share: { message: t('share.message', { partnerName: app?.name ?? '' }), url: app?.shareUrl },
    disabled: !app?.name || !app.shareUrl,
    trackData: {
      label: 'partner_page',
      user_id: userId,
      partner_id: app?.id,
      slug: app?.slug,
      partner_name: app?.name,
    },
  });

  const reducesMotion = useAccessibility(accessibilityKinds.reduceMotion);
  const screenTitle = t('accessibility.screen_title');
  // Speaks the screen title only when reduced motion is on, and again if the setting or the title
  // changes.
  useEffect(() => {
    if (reducesMotion) accessibility.announce(screenTitle);
  }, [reducesMotion, screenTitle]);

  // Until both the page and the user are known, trackerParams is undefined and the event goes out
  // without them.
  function goBack() {
    trackEvent('partner_page_back_button', trackerParams);
    navigation.goBack();
  }

  // useAppPage has already passed the failure to useFailedScreen, so nothing is drawn here. The
  // return must stay below the hooks, since React needs the same hooks in the same order on each
  // render.
  if (hasFailed) return null;
  // The activation steps appear only if the server sent an enabled button; the fallback button
  // from useAppPage doesn't bring them up. ActivateButton waits for an eligibility type, and the
  // offer button is left out for nutrition-exclusive members. The partnerId of the route goes
  // before the app's own id.
  return (
    <AppTrackerContext value={trackerParams}>
      <SafeAreaView insets={{ bottom: true }}>
        <GradientHeader
          scrollYSharedValue={scrollY}
          headerComponent={
            <NavigationHeader
              background="transparent"
              titleVariant="stamina"
              rightIcons={shareIcon.disabled ? [] : [shareIcon]}
              onPress={goBack}
            />
          }
        />
        {page ? (
          <Box flex={1}>
            <LiveScrollView
              offset={scrollY}
              bounces={false}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={styles.content}
            >
              <NavigationHeading
                title={page.app.name}
                subtitle={page.app.title}
                avatar={page.app.logo}
              />
              <Box pt="xxsmall" pb="xsmall">
                <WhatCanBeDrawn data={page}>
                  <Carousel gallery={page.app.gallery} />
                  <AboutRow data={page} />
                </WhatCanBeDrawn>
              </Box>
              <Box bg="clear">
                <WhatCanBeDrawn data={page}>
                  <View ref={activitiesView} collapsable={false}>
                    <Activities page={page} />
                  </View>
                  {page.button?.enabled && <HowToActivate page={page} />}
                </WhatCanBeDrawn>
              </Box>
            </LiveScrollView>
            {eligibilityType && (
              <ActivateButton
                button={button}
                eligibilityType={eligibilityType}
                activationKey={page.activationKey}
                slug={page.app.slug}
                origin={params.origin}
              />
            )}
            {!AccessInfoService.isNutritionExclusive() && (
              <OfferDetailsButton
                inFooter
                partnerId={params.partnerId ?? page.app.id}
                onPressTrackEvent={(name, own) =>
                  trackEvent(name, { label: 'app_page', ...trackerParams, ...own })
                }
              />
            )}
          </Box>
        ) : (
          <PageShimmer />
        )}
      </SafeAreaView>
    </AppTrackerContext>
  );
}

export default withNivraRebrandV3Theme(AppPage);

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: 24 } });
