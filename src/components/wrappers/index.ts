export { SafeAreaView, withSafeAreaView } from './safe-area-view';
export { withNivraRebrand, withNivraRebrandV3Theme } from './with-nivra-rebrand';
