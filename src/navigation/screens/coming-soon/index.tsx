import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Button, Text } from '@/design-system/kit';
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

  return (
    <SafeAreaView insets={{ top: true, bottom: true }} testID={`ComingSoon_${name}`}>
      <FirstScreenDuties name={name} />
      <View style={styles.bar}>
        {navigation.canGoBack() ? (
          <Button.Icon
            icon={icons.ArrowLeft}
            accessibilityLabel="Back"
            onPress={() => navigation.goBack()}
          />
        ) : (
          <View />
        )}
        {withSettings.includes(name) && (
          <Button.Icon
            icon={icons.Settings}
            accessibilityLabel="Settings"
            onPress={() => navigation.navigate('Settings')}
          />
        )}
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Picture width={240} height={240} />
        <Text.Overline color="vibin" mt="large">
          {label}
        </Text.Overline>
        <Text.Display4 textAlign="center" mt="xxsmall" accessibilityRole="header">
          {title}
        </Text.Display4>
        <Text.Body1 color="deep" textAlign="center" mt="xsmall" style={styles.text}>
          {text}
        </Text.Body1>
      </ScrollView>
    </SafeAreaView>
  );
}

export default withNivraRebrandV3Theme(ComingSoon);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', padding: 12, minHeight: 68 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { maxWidth: 320 },
});
