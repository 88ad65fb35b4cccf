export { BelowTheFold } from './below-the-fold';
export { FooterBand } from './footer-band';
export { SafeAreaView, withSafeAreaView } from './safe-area-view';
export { SectionBand } from './section-band';
export { SnackbarArea } from './snackbar-area';
export { withNivraRebrand, withNivraRebrandV3Theme } from './with-nivra-rebrand';
