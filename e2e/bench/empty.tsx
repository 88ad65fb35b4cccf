import { Text, View } from 'react-native';
import { registerRootComponent } from '@/platform/root';

/** A page with only the framework. The app's times are compared with it. */
registerRootComponent(() => (
  <View>
    <Text testID="usable">Ready</Text>
  </View>
));
