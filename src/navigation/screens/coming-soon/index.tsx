/*
 * Draws one placeholder for many routes, telling them apart only by the name of the current route.
 * That name picks the announcement, the ground behind the picture, the settings button and the
 * start-up duties, so a new route needs no code here. It takes no properties and reads the route
 * and the navigation from context, so it has to be rendered inside a navigator's screen.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PictureStage } from '@/components/pictures';
import { PageTitle } from '@/components/texts';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons, type PaletteName } from '@/design-system/assets';
import { Box, Button, Text } from '@/design-system/kit';
import { ArrivingView } from '@/platform/motion';
import type { RouteName, RouteParams } from '../../routes';
import { announcements, unnamed } from './announcements';
import { FirstScreenDuties } from './first-screen-duties';

/** Here a member looks for the way to the settings, and so out of the app. */
const withSettings: readonly RouteName[] = ['Profile', 'FindAPlan', 'AppsList'];

/** Of the picture, so that each tab is known at a glance. */
const grounds: Partial<Record<RouteName, PaletteName>> = { Profile: 'peach' };

const label = 'Coming soon';

/** Holds the place of a screen that is still being made: says what it will be, and leads back. */
function ComingSoon() {
  const navigation = useNavigation();
  // Ends up in the `testID` as well, so renaming a route changes that: `Profile` gives
  // `ComingSoon_Profile`.
  const { name } = useRoute<RouteProp<RouteParams>>();
  const { title, text, picture } = announcements[name] ?? unnamed;
  // The state is that of the navigator that directly holds this screen, so a screen pushed on a
  // stack above the tabs doesn't count as a tab.
  const isTab = navigation.getState()?.type === 'tab';
  // `canGoBack` alone isn't enough: in a tab it can be true because of an earlier tab or a parent
  // stack, and the arrow would then lead out of a tab that the member chose.
  const canGoBack = navigation.canGoBack() && !isTab;

  return (
    <SafeAreaView insets={{ bottom: true }} backgroundColor="sand" testID={`ComingSoon_${name}`}>
      <FirstScreenDuties name={name} />
      <ScrollView contentContainerStyle={styles.page} alwaysBounceVertical={false}>
        <SafeAreaView
          insets={{ top: true }}
          isFullScreen={false}
          backgroundColor={grounds[name] ?? 'neutral'}
          style={styles.panel}
        >
          <View style={styles.bar}>
            {canGoBack && (
              <Button.Icon
                icon={icons.ArrowLeft}
                accessibilityLabel="Back"
                onPress={() => navigation.goBack()}
              />
            )}
            {withSettings.includes(name) && (
              <Button.Icon
                icon={icons.Settings}
                accessibilityLabel="Settings"
                ml="auto"
                onPress={() => navigation.navigate('Settings')}
              />
            )}
          </View>
          <PictureStage picture={picture} />
        </SafeAreaView>
        <ArrivingView style={styles.texts}>
          <Box bg="secondary" alignSelf="flex-start" bRadius="circle" ph="xsmall" pv="xxxsmall">
            <Text.Body2 bold color="neon">
              {label}
            </Text.Body2>
          </Box>
          <PageTitle mt="xsmall">{title}</PageTitle>
          <Text.Body1 color="deep" mt="xsmall">
            {text}
          </Text.Body1>
        </ArrivingView>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Has to be the default export, since that is what the lazy loader takes from a screen's module.
 */
export default withNivraRebrandV3Theme(ComingSoon);

/**
 * Can stand below the component because it is read only while rendering, after the module has
 * loaded. The growing page and panel fill a tall display, with the spare height going to the
 * panel, and longer content scrolls. The bar's minimum height keeps the picture in place when
 * neither button shows.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  panel: {
    flexGrow: 1,
    borderBottomLeftRadius: 36,
    borderBottomRightRadius: 36,
    paddingBottom: 24,
  },
  bar: { flexDirection: 'row', paddingHorizontal: 20, paddingTop: 12, minHeight: 60 },
  texts: { paddingHorizontal: 20, paddingTop: 24, paddingBottom: 28 },
});
