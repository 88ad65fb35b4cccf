/*
 * Gives a step of the rating sheet its frame: content that scrolls, with a button and an error
 * snackbar outside the scrolled part, so both stay in reach however long the content is. The step
 * keeps control of the snackbar through `errorRef`.
 */
import type { ReactNode, Ref } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView, SnackbarArea } from '@/components/wrappers';
import { Box, Divider, Snackbar, type SnackbarHandle } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';

interface StepLayoutProps {
  button: ReactNode;
  /** The message that sending has failed. */
  errorRef: Ref<SnackbarHandle>;
  /**
   * Runs when the action in the snackbar is pressed; both steps pass the same function as for
   * their button.
   */
  onRetry: () => void;
  children: ReactNode;
}

/**
 * The snackbar has no time limit and no close button, so a step has to close it through the ref
 * when it sends again.
 */
export function StepLayout({ button, errorRef, onRetry, children }: StepLayoutProps) {
  const { t } = useTranslation('ratings');
  return (
    <SafeAreaView insets={{ bottom: true }}>
      <ScrollView alwaysBounceVertical={false} showsVerticalScrollIndicator={false}>
        <Box gap="medium" pb="medium">
          {children}
        </Box>
      </ScrollView>
      <Divider />
      <Box ph="medium" pv="small">
        {button}
      </Box>
      <SnackbarArea>
        <Snackbar
          ref={errorRef}
          variant="attention"
          duration="indefinite"
          hideCloseButton
          message={t('bottomsheet.rating.error.message')}
          actionLabel={t('bottomsheet.rating.error.retry')}
          onAction={onRetry}
        />
      </SnackbarArea>
    </SafeAreaView>
  );
}
