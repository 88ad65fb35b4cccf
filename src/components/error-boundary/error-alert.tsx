import { StatusBar } from 'react-native';
import { Button, ButtonContent, ButtonText, FeedbackAlert } from '@/components/feedback';
import { useWhileOffline } from '@/components/hooks';
import { PicturePanel } from '@/components/pictures';
import { SafeAreaView } from '@/components/wrappers';
import { ThemeProvider, v3theme } from '@/design-system/kit';
import { ERROR_CAUSES, type ErrorCause, useErrorCopy } from './error-copies';

interface AlertProps {
  errorCause: ErrorCause;
  onRefresh: () => void;
  /** Asks again while the alert stays, as a query's `refresh` does. */
  refresh?: () => unknown;
  /** Adds a button that goes back. */
  onBack?: () => void;
}

function Alert({ errorCause, onRefresh, onBack }: AlertProps) {
  const { title, description, buttonTitle, backTitle } = useErrorCopy(errorCause);
  return (
    <SafeAreaView insets={{ bottom: true }} testID={`error_screen_${errorCause}`}>
      <FeedbackAlert
        type="attention"
        title={title}
        description={description}
        picture={<PicturePanel name="Shoe" ground="attention" />}
      >
        <ButtonContent>
          <Button full onPress={onRefresh}>
            {buttonTitle}
          </Button>
          {onBack && (
            <ButtonText full onPress={onBack}>
              {backTitle}
            </ButtonText>
          )}
        </ButtonContent>
      </FeedbackAlert>
    </SafeAreaView>
  );
}

/**
 * Fills the screen when its content could not be loaded, and offers to try again. While the
 * connection is to blame, it also tries again by itself.
 */
export function NetworkOrUnknownErrorAlert(props: AlertProps) {
  const { errorCause, onRefresh, refresh } = props;
  const isOffline = errorCause !== ERROR_CAUSES.UNKNOWN_ERROR;
  useWhileOffline(isOffline, { refresh, reload: onRefresh });
  return (
    <ThemeProvider theme={v3theme}>
      <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <Alert {...props} />
    </ThemeProvider>
  );
}

export interface FallbackProps {
  resetError: () => void;
}

export const ErrorBoundaryFallback = ({ resetError }: FallbackProps) => (
  <NetworkOrUnknownErrorAlert errorCause={ERROR_CAUSES.UNKNOWN_ERROR} onRefresh={resetError} />
);
