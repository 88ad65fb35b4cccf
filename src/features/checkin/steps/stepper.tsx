/*
 * Shows how far a check-in has come as a bar of three steps, and gives way entirely once the
 * check-in is confirmed.
 */
import { InaccessibleContainer } from '@/components/accessibility';
import { Box, Stepper } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useCheckIn } from '../state/context';

/**
 * The order must match `activeStep`, and each name is the end of a translation key.
 */
const STEPS = ['request', 'pending', 'confirmed'];

export function StepperContainer() {
  const { t } = useTranslation(['attendance', 'walkin'], { nsMode: 'fallback' });
  const { state } = useCheckIn().screenState;
  if (state === 'CONFIRMED') return null;

  // Counted from 0, while the spoken key counts from 1: PENDING gives 1 and so
  // `checkin_state_2_of_3`. Unknown states count as the first step.
  const step = state === 'LOADING' || state === 'PENDING' ? 1 : 0;
  const place = t(`accessibility.checkin_state_${step + 1}_of_3`);
  const status = t(
    step === 0 ? 'accessibility.checkin_state_progress' : 'accessibility.checkin_state_not_started',
  );
  // Screen readers get one sentence for the group, and the drawn steps are hidden from them.
  return (
    <Box
      accessible
      role="group"
      accessibilityLabel={`${place} ${status}`}
      bg="white"
      bRadius="regular"
      elevation="medium"
      pv="small"
    >
      <InaccessibleContainer>
        <Stepper secondary activeStep={step}>
          {STEPS.map((name) => (
            <Stepper.Step key={name} label={t(`checkin_validation.status.${name}`)} />
          ))}
        </Stepper>
      </InaccessibleContainer>
    </Box>
  );
}
