import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar, StyleSheet } from 'react-native';

export function GradientHeader() {
  const isFocused = useIsFocused();
  return (
    <LinearGradient
      colors={['rgba(244, 237, 225, 1)', 'rgba(255, 255, 255, 0)']}
      style={styles.backdrop}
    >
      {isFocused && <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, height: 200, pointerEvents: 'none' },
});
