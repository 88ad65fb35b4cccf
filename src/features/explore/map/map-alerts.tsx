/*
 * Shows a small alert bar for the map when a search fails or finds nothing, and tracks that the
 * alert was shown. Each alert picks a look, a text and an event, and one shared bar draws them.
 * The event is sent on mounting, so an alert should be rendered just while it applies.
 */
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import { isNetworkError } from '@/session/network';
import { useTranslation } from '@/shell/i18n';
import { errorParams, type QueryFailure } from '../alerts/error-params';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackOnMount } from '../tracking/use-track-on-mount';

/**
 * The keys are the variants that Snackbar accepts, so a new look needs an entry here and no change
 * to the bar.
 */
const LOOKS = {
  informative: { as: icons.AlertCircle, fill: 'relax' },
  attention: { as: icons.AlertTriangle, fill: 'verve' },
} as const;

function Snackbar({ variant, message }: { variant: keyof typeof LOOKS; message: string }) {
  return (
    <Box
      accessibilityRole="alert"
      flexDirection="row"
      alignItems="center"
      bg="white"
      mb="large"
      mh="medium"
      p="small"
      bRadius="small"
      elevation="medium"
    >
      <Icon {...LOOKS[variant]} size="large" mr="xxsmall" />
      <Text.Small flex={1} lineHeight="small">
        {message}
      </Text.Small>
    </Box>
  );
}

export function ErrorAlert({ error, request }: { error: QueryFailure; request: string }) {
  const { t } = useTranslation('explore_ux');
  // The key is translated for the member but sent to tracking as it is, so the event doesn't
  // depend on the language.
  const key = isNetworkError(error)
    ? 'search_map_feedbacks.no_internet_connection'
    : 'search_map_feedbacks.sorry_something_went_wrong';
  useTrackOnMount({
    name: TRACK_EVENT.PV_EXPLORE_ERROR_RESULT,
    args: { error: key, ...errorParams(error), location: 'map', request },
  });
  return <Snackbar variant="attention" message={t(key)} />;
}

export function ZeroResultAlert() {
  const { t } = useTranslation('explore_ux');
  useTrackOnMount({ name: TRACK_EVENT.PV_EXPLORE_ZERO_RESULT });
  return (
    <Snackbar
      variant="informative"
      message={t('search_map_feedbacks.not_much_to_see_around_here')}
    />
  );
}
