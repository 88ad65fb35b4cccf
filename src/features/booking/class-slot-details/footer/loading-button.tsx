/*
 * Shows a busy button while an action is running. LoadingButton steps through the server's labels
 * on a timer and hands the current one to LoadingButtonComponent, which draws it beside a spinner
 * and takes the screen reader's focus on mount. That component stays mounted while its label
 * changes, so the focus isn't taken again at each step.
 */
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { Spinner } from '@/components/animations';
import { FakeButton } from '@/components/buttons';
import { type ServerText, TranslationText } from '@/components/texts';
import { hexToRgb } from '@/design-system/assets';
import { useNivra } from '@/design-system/kit';
import { accessibility } from '@/platform/accessibility';
import { useTranslation } from '@/shell/i18n';
import type { ServerLabel } from '../../spoken-text';

const NEXT_LABEL_MS = 2500;

interface LoadingButtonComponentProps {
  label?: ServerText;
  /** What screen readers say. By default that a spot is being booked. */
  spokenLabel?: string;
}

export function LoadingButtonComponent({ label, spokenLabel }: LoadingButtonComponentProps) {
  const { t } = useTranslation('booking');
  const { colors, radii, spacing } = useNivra();
  const button = useRef<View>(null);

  useEffect(() => {
    if (button.current) accessibility.focus(button.current);
  }, []);

  // To a screen reader the button is a single element with a fixed spoken text and a busy state;
  // the changing label is for the eye only.
  return (
    <FakeButton
      ref={button}
      accessible
      accessibilityRole="button"
      accessibilityState={{ disabled: true, busy: true }}
      accessibilityLabel={
        spokenLabel ??
        t('accessibility.class_slot_details.section.footer.loading_button.accessibility_label')
      }
      style={{ backgroundColor: colors.primary, borderRadius: radii.circle, opacity: 0.7 }}
    >
      <InaccessibleContainer
        style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.xsmall }}
      >
        <Spinner
          testID="class_slot_details.footer.loading_button.icon"
          color={colors.white}
          trackColor={hexToRgb(colors.white, 0.3)}
        />
        {label && (
          <TranslationText
            testID="class_slot_details.footer.loading_button.label"
            bold
            color="white"
            label={label}
          />
        )}
      </InaccessibleContainer>
    </FakeButton>
  );
}

/** Shows the steps of the booking one after the other while it is made. */
export function LoadingButton({
  loadingLabels,
}: {
  loadingLabels?: readonly ServerLabel[] | null;
}) {
  const [turn, setTurn] = useState(0);

  useEffect(() => {
    // The update works from the previous count, so one interval serves until unmount and the
    // effect needs no dependencies.
    const timer = setInterval(() => setTurn((before) => before + 1), NEXT_LABEL_MS);
    return () => clearInterval(timer);
  }, []);

  // The remainder makes the labels go round: with three of them, turns 0, 1, 2 and 3 show the
  // first, second, third and first again. For an empty list the remainder is NaN, which finds no
  // label, so nothing is drawn, just as for a null list.
  const label = loadingLabels?.[turn % loadingLabels.length]?.value;
  return label ? <LoadingButtonComponent label={label} /> : null;
}
