// Each of these does something when it loads, so their order is the order of the start.
import '@/platform/analytics';
import '@/shell/reporting';
import '@/features/notifications';
import { cacheSizes, canonicalStringify } from '@apollo/client/utilities';
import { registerRootComponent } from 'expo';
import App from '@/app';
import { errorReports } from '@/platform/error-reports';
import { setPageLanguage } from '@/platform/page-style';
import {
  buildCache,
  buildFallbackLoader,
  buildTrack,
  getCurrentLanguage,
  init,
  namespaces,
} from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';

cacheSizes.canonicalStringify = 10_000;
// Its cache was made when the kit was loaded, and only a new one has the new size.
canonicalStringify.reset();

const language = getCurrentLanguage();

init({
  namespaces,
  staging: false,
  language,
  fallbackLoader: buildFallbackLoader(),
  cache: buildCache(),
  enableOTAUpdate: true,
  track: buildTrack('i18n', trackEvent),
});

setPageLanguage(language ?? 'en');
registerRootComponent(errorReports.wrap(App));
