/*
 * Draws a pill with a spinner that looks like a button but has no press handler, so an action
 * can't be started again while it runs. For screen readers it is a progress bar with a loading
 * label.
 */
import { LoadingAnimation, palette } from '@/design-system/assets';
import { Box, useNivra, useSaidWaiting } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';

/** Shows in place of a small button while its action runs, with the same height. */
export function FakeLoadingButton({ full = true }: { full?: boolean }) {
  const { t } = useTranslation('booking');
  const { components, spacing } = useNivra();
  useSaidWaiting();
  // With `full` it stretches across its parent, as on a ticket. Otherwise it is centred and at
  // least `xhuge` wide, as on the feedback card.
  return (
    <Box
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('accessibility.button.loading')}
      testID="SlotDetailButtonLoading"
      alignSelf={full ? 'stretch' : 'center'}
      alignItems="center"
      justifyContent="center"
      minWidth="xhuge"
      minHeight={components.button.height.small}
      bg="vibin"
      bRadius="circle"
      opacity={0.7}
    >
      <LoadingAnimation size={spacing.small} color={palette.white} trackColor="transparent" />
    </Box>
  );
}
