/*
 * Shows a bottom sheet in which the user can write a comment on the explanation; it keeps the
 * draft itself, while the parent controls the visibility and learns the text on submit.
 */
import { useState } from 'react';
import { ModalBottomSheet } from '@/components/sheets';
import { Box, TextArea } from '@/design-system/kit';
import { Button } from '@/design-system/material';
import { useTranslation } from '@/shell/i18n';

const MAX_LENGTH = 100;

interface Props {
  isVisible: boolean;
  /**
   * Gets a text that isn't empty, because the button is disabled until then. The sheet doesn't
   * close itself after this; the parent does so through isVisible.
   */
  onSubmit: (text: string) => void;
  onClose: () => void;
}

export function FeedbackModal({ isVisible, onSubmit, onClose }: Props) {
  const { t } = useTranslation('explore_ux');
  // The state belongs to this component and not to the visible sheet, so a draft outlives closing
  // as long as the parent keeps the component mounted.
  const [text, setText] = useState('');
  const title = t('similar_partners.modal_feedback_title');
  const placeholder = t('similar_partners.modal_feedback_placeholder');

  return (
    <ModalBottomSheet
      size="small"
      enabledKeyboardAvoidingView
      isVisible={isVisible}
      headerTitle={title}
      accessibilityLabel={title}
      onClose={onClose}
    >
      <Box flex={1} ph="medium" pt="small" pb="medium" justifyContent="space-between">
        <TextArea
          full
          helper=" "
          maxLength={MAX_LENGTH}
          value={text}
          onChangeText={setText}
          placeholder={placeholder}
          accessibilityLabel={placeholder}
        />
        <Button variant="default" size="large" disabled={!text} onPress={() => onSubmit(text)}>
          {t('similar_partners.modal_feedback_button')}
        </Button>
      </Box>
    </ModalBottomSheet>
  );
}
