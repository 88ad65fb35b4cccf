import { Text, View } from 'react-native';
import { registerRootComponent } from '@/platform/root';

/** What the framework alone costs: the app is held against this page. */
registerRootComponent(() => (
  <View>
    <Text testID="usable">Ready</Text>
  </View>
));
