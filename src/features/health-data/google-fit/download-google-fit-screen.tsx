/*
 * Sends the member to the configured download link for Google Fit and then goes back.
 * GoogleFitStep draws the screen, and this component supplies what its two buttons do.
 */
import { asChallengeScreen } from '@/components/challenge';
import type { ScreenProps } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { links } from '@/platform/links';
import { PerformanceTraces } from '@/shell/helpers';
import { useConfig } from '@/store';
import { DOWNLOAD_GOOGLE_FIT_TRACES } from '../traces';
import { GoogleFitStep, getEvents } from './google-fit-step';

const { GOOGLE_FIT_SCREEN, GOOGLE_FIT_ACTION } = DOWNLOAD_GOOGLE_FIT_TRACES;
const events = getEvents('download_google_fit');

/**
 * A link that the device cannot open ends quietly, without an error to report.
 */
async function openStore(url: string) {
  if (await links.canOpen(url)) await links.open(url);
}

function DownloadGoogleFit({ route, navigation }: ScreenProps<'DownloadGoogleFit'>) {
  const url = useConfig('downloadGoogleFitUrl');

  async function download() {
    PerformanceTraces.startTracing(GOOGLE_FIT_ACTION);
    // Errors are caught here so that the trace is still stopped and the member still returns after
    // a failed link.
    await openStore(url).catch((error) => errorReports.captureException(error));
    PerformanceTraces.stopTracing(GOOGLE_FIT_ACTION);
    events.press();
    // The member may have left while the link was opening, and going back then would act on
    // another screen.
    if (navigation.isFocused()) navigation.goBack();
  }

  function close() {
    navigation.goBack();
    events.close();
  }

  return (
    <GoogleFitStep
      screen="download_google_fit"
      metric={route.params.metric}
      trace={GOOGLE_FIT_SCREEN}
      testID="downloadContainer"
      onPress={download}
      onClose={close}
    />
  );
}

export default asChallengeScreen(DownloadGoogleFit);
