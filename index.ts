import { cacheSizes, canonicalStringify } from '@apollo/client/utilities';
import App from '@/app';
import { startReceivingNotifications } from '@/features/notifications';
import { errorReports } from '@/platform/error-reports';
import { setPageLanguage } from '@/platform/page-style';
import { registerRootComponent } from '@/platform/root';
import {
  buildCache,
  buildFallbackLoader,
  buildTrack,
  getCurrentLanguage,
  init,
  namespaces,
} from '@/shell/i18n';
import { startErrorReporting, trackEvent } from '@/shell/reporting';

startErrorReporting();
startReceivingNotifications();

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
