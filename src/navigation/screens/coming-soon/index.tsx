import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Button, Text } from '@/design-system/kit';
import { ArrivingView } from '@/platform/motion';
import type { RouteName, RouteParams } from '../../routes';
import { announcements, unnamed } from './announcements';
import { FirstScreenDuties } from './first-screen-duties';

/** Here a member looks for the way to the settings, and so out of the app. */
const withSettings: readonly RouteName[] = ['Profile', 'FindAPlan', 'AppsList'];

const label = 'Coming soon';

/** Holds the place of a screen that is still being made: says what it will be, and leads back. */
function ComingSoon() {
  const navigation = useNavigation();
  const { name } = useRoute<RouteProp<RouteParams>>();
  const { title, text, picture: Picture } = announcements[name] ?? unnamed;
  const isTab = navigation.getState()?.type === 'tab';
  const canGoBack = navigation.canGoBack() && !isTab;

  return (
    <SafeAreaView
      insets={{ top: true, bottom: true }}
      backgroundColor="sand"
      testID={`ComingSoon_${name}`}
    >
      <FirstScreenDuties name={name} />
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
      <ScrollView contentContainerStyle={styles.content}>
        <InaccessibleContainer style={styles.stage}>
          <ArrivingView>
            <Picture width={280} height={280} />
          </ArrivingView>
        </InaccessibleContainer>
        <ArrivingView>
          <Box bg="secondary" alignSelf="flex-start" bRadius="circle" ph="xsmall" pv="xxxsmall">
            <Text.Body2 bold color="neon">
              {label}
            </Text.Body2>
          </Box>
          <Text.Display3 accessibilityRole="header" color="secondary" mt="xsmall">
            {title}
          </Text.Display3>
          <Text.Body1 color="deep" mt="xsmall">
            {text}
          </Text.Body1>
        </ArrivingView>
      </ScrollView>
    </SafeAreaView>
  );
}

export default withNivraRebrandV3Theme(ComingSoon);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: 12, paddingTop: 12, minHeight: 60 },
  content: { flexGrow: 1, paddingHorizontal: 24, paddingBottom: 32 },
  stage: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 16 },
});
