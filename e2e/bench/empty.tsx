import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

/** What the framework alone costs: the app is held against this page. */
registerRootComponent(() => (
  <View>
    <Text testID="usable">Ready</Text>
  </View>
));
