export { SafeAreaView, withSafeAreaView } from './safe-area-view';
export { SnackbarArea } from './snackbar-area';
export { withNivraRebrand, withNivraRebrandV3Theme } from './with-nivra-rebrand';
