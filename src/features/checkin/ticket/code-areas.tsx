/*
 * Places the integration code on the ticket: openly while the desk's answer is awaited, and behind
 * a button once the check-in is confirmed. Both areas look up the spoken texts by kind of code,
 * draw nothing for a kind without them, and leave the drawing itself to `IntegrationCodeV2`.
 */
import { icons } from '@/design-system/assets';
import { Box, Divider, Icon, Text } from '@/design-system/kit';
import { accessibility } from '@/platform/accessibility';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { type CodeProps, spokenKeysOf } from './code-kinds';
import { IntegrationCodeV2 } from './integration-code';
import { Stub } from './stub';

/**
 * The lookup doubles as a test of the kind: no spoken texts, no code.
 */
export function PendingCode(code: CodeProps) {
  const spoken = spokenKeysOf(code.integrationCode);
  return spoken ? <IntegrationCodeV2 {...code} spokenKey={spoken.pending} /> : null;
}

/**
 * `label` is the visible text, `spoken` and `hint` are for screen readers, and `afterPress` is
 * announced once the button has been pressed. The set describes what a press will do, so while the
 * code is hidden it offers to show it.
 */
const WHILE_HIDDEN = {
  label: 'checkin_validation.integration_code.button.show_code_label',
  spoken: 'checkin_success.accessibility.show_code_button',
  hint: 'checkin_success.accessibility.show_code_button_hint',
  afterPress: 'checkin_success.accessibility.show_code_button_annonce_response',
};

const WHILE_VISIBLE = {
  label: 'checkin_validation.integration_code.button.hide_code_label',
  spoken: 'accessibility.checkin_success.hide_code_button',
  hint: '',
  afterPress: 'accessibility.checkin_success.hide_code_button_annonce_response',
};

interface ContainerProps extends CodeProps {
  isVisible: boolean;
  /**
   * The ticket owns the visibility, because it also takes its extra information away while the
   * code is open.
   */
  onCodeVisibilityChange(isVisible: boolean): void;
}

/** The code on a confirmed ticket, which some gates need again. */
export function IntegrationCodeContainer({
  isVisible,
  onCodeVisibilityChange,
  ...code
}: ContainerProps) {
  const { t } = useTranslation(['attendance', 'walkin'], { nsMode: 'fallback' });
  const spoken = spokenKeysOf(code.integrationCode);
  // A code that is still missing leaves out the button as well, so that it can't open an empty
  // area. A code from the stream alone is not enough.
  if (!spoken || !code.integrationCode.code) return null;
  const keys = isVisible ? WHILE_VISIBLE : WHILE_HIDDEN;

  function toggle() {
    // `keys` still belongs to the state before the press, so the announcement fits the change that
    // is being made: from hidden, it is the response to showing.
    accessibility.announce(t(keys.afterPress));
    onCodeVisibilityChange(!isVisible);
  }

  return (
    <Stub>
      <Box
        as={Pressable}
        testID="integration-code-toggle"
        accessibilityRole="button"
        accessibilityLabel={t(keys.spoken)}
        accessibilityHint={t(keys.hint)}
        onPress={toggle}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap="xxsmall"
        minHeight="xxxlarge"
      >
        <Icon as={icons.QRCodeReader} size="small" fill="secondary" />
        <Text.Body2 bold>{t(keys.label)}</Text.Body2>
      </Box>
      {isVisible && (
        <>
          <Divider />
          <Box p="medium">
            <IntegrationCodeV2 {...code} spokenKey={spoken.confirmed} />
          </Box>
        </>
      )}
    </Stub>
  );
}
