import { useWhileOffline } from '@/components/hooks';
import { Box } from '@/design-system/kit';
import { Button } from '@/design-system/material';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { useTranslation } from '@/shell/i18n';
import { copyFor } from './error-contents';
import { FeedbackAlert } from './feedback-alert';

interface Failure {
  error: unknown;
  onRetry: () => void;
  /** Asks again while the message stays, as a query's `refresh` does. */
  refresh?: () => unknown;
}

/** Shown in a sheet in place of content that could not be loaded. */
export function FailedToLoad({ error, onRetry, refresh }: Failure) {
  useWhileOffline(isNetworkErrorOrTimeout(error), { refresh, reload: onRetry });
  const { t } = useTranslation('code_cross');
  const { title, description, buttonLabel } = copyFor(error);
  return (
    <FeedbackAlert
      type="attention"
      size="small"
      align="center"
      title={t(title)}
      description={t(description)}
    >
      <Box mt="large">
        <Button size="small" onPress={onRetry}>
          {t(buttonLabel)}
        </Button>
      </Box>
    </FeedbackAlert>
  );
}
