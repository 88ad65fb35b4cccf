/*
 * Draws the pill at the top of the map: a spinner, the offer to search the area now shown, or a
 * retry after an error. One frame gives the three the same place and shape. SearchButton chooses
 * between the last two, while the spinner is rendered apart from it.
 */
import type { ReactNode } from 'react';
import { Spinner } from '@/components/animations';
import { Box, resolveColor, Text, useNivra } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useAppDispatch } from '@/store';
import { refreshVariables } from '../state/variables';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';

/**
 * Without `onPress` the pill has no button role, as with the spinner. A string is wrapped in text
 * because React Native can't draw a bare string inside a view.
 */
function TopButton({ children, onPress }: { children: ReactNode; onPress?: () => void }) {
  return (
    <Box
      onPress={onPress}
      accessibilityRole={onPress && 'button'}
      position="absolute"
      top="large"
      alignSelf="center"
      justifyContent="center"
      minHeight={44}
      ph="medium"
      bg="white"
      b="small"
      bc="light"
      bRadius="circle"
      elevation="large"
    >
      {typeof children === 'string' ? (
        <Text.Body2 fontWeight="medium">{children}</Text.Body2>
      ) : (
        children
      )}
    </Box>
  );
}

export function LoadingButton() {
  const theme = useNivra();
  return (
    <TopButton>
      <Spinner
        testID="LoadingSpinner"
        size={theme.spacing.small}
        color={resolveColor(theme, 'secondary')}
      />
    </TopButton>
  );
}

function TryAgainButton() {
  const { t } = useTranslation('explore_ux');
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();

  // Passes no place, unlike a search of the area, which writes a new one.
  function tryAgain() {
    trackEvent({ name: TRACK_EVENT.EXPLORE_ERROR_TRY_AGAIN, args: { origin: 'search_map' } });
    dispatch(refreshVariables());
  }

  return <TopButton onPress={tryAgain}>{t('feedbacks.try_again')}</TopButton>;
}

interface SearchButtonProps {
  isActive: boolean;
  onPress: () => void;
  loading: boolean;
  error?: unknown;
}

export function SearchButton({ isActive, onPress, loading, error }: SearchButtonProps) {
  const { t } = useTranslation('explore_ux');
  // A moved map goes before an error: with both, the member is offered the new area and not a
  // retry of the old one. While loading this offer is gone, so a second press can't start another
  // search.
  if (isActive && !loading)
    return <TopButton onPress={onPress}>{t('search_map.search_this_area')}</TopButton>;
  return error ? <TryAgainButton /> : null;
}
