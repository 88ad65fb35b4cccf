import { useState } from 'react';
import { FeedbackAlert } from '@/components/feedback';
import {
  useBackPress,
  useOnForeground,
  useOnMount,
  useOnReconnect,
  useWhen,
} from '@/components/hooks';
import { useOpenExternalUrl } from '@/components/links';
import { PicturePanel } from '@/components/pictures';
import { withSafeAreaView } from '@/components/wrappers';
import { Box, type BoxProps, Button } from '@/design-system/kit';
import { exitApp } from '@/platform/back-button';
import { os } from '@/platform/os';
import urlConfig from '@/shell/config';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import remoteConfig from '@/shell/remote-config';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';

/** Holds the button below the texts. */
export function ButtonContainer(props: BoxProps) {
  return <Box mt="xlarge" mh="medium" mb="large" {...props} />;
}

/** Starts the app again when the service has changed its mind about the oldest version. */
function useNewMinimum() {
  const minimum = useConfig('minAppVersion');
  const [known] = useState(minimum);
  const ask = () => void remoteConfig.update();
  useOnMount(ask);
  useOnForeground(ask);
  useOnReconnect(ask);
  useWhen(minimum !== known, () => NavigationService.reset({ name: 'AuthLoading' }));
}

/** Tells that the service no longer supports this version of the app, and leads to the store. */
function DeprecateAppVersion() {
  const { t } = useTranslation('code_cross');
  const openExternalUrl = useOpenExternalUrl({ shouldThrow: false });
  // Back ends the app, since no other screen may be used with this version.
  useBackPress(exitApp);
  useNewMinimum();
  const description = [
    t('deprecate_version_first_description'),
    t('deprecate_version_second_description'),
  ].join(' \n \n');

  return (
    <FeedbackAlert
      type="attention"
      title={t('deprecate_version_title')}
      description={description}
      picture={<PicturePanel name="Phone" ground="attention" />}
    >
      <ButtonContainer>
        <Button
          full
          onPress={() => {
            trackEvent('access_not_authorized_acknowledged');
            void openExternalUrl(urlConfig.storeLinkUpdate[os]);
          }}
        >
          {t('deprecate_version_download_version')}
        </Button>
      </ButtonContainer>
    </FeedbackAlert>
  );
}

export default withSafeAreaView(DeprecateAppVersion, { insets: { top: true, bottom: true } });
