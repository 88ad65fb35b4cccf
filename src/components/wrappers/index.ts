export { SafeAreaView, withSafeAreaView } from './SafeAreaView';
export { withNivraRebrand, withNivraRebrandV3Theme } from './with-nivra-rebrand';
