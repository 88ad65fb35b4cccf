/*
 * Runs the wizard in which a member sets up a challenge, from the first question to the request
 * that creates it. CreateChallenge loads the policies link and shows Loading meanwhile; once there
 * is data it mounts Wizard, which holds the step index. The form and the current step come from
 * useChallengeForm, so the index, the chosen type and the config together decide what is on
 * screen. Steps edit the form through change, next and back move the index, and create sends the
 * form and replaces the wizard with the success screen.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LoadingButton } from '@/components/buttons';
import { asChallengeScreen } from '@/components/challenge';
import { useFailedScreen } from '@/components/feedback';
import { stopTraceOn, useScreenTrace, useWhen } from '@/components/hooks';
import { SafeAreaView } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Button, Skeleton, waiting } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { AboveKeyboard } from '@/platform/above-keyboard';
import { useScreenStep } from '@/platform/screen-focus';
import { useMutation, useQuery } from '@/session/graphql';
import { PerformanceTraces } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import { leaveForProfile } from '../leave-for-profile';
import { Header } from '../shared/pieces';
import { useFailureTexts, useShowFailure } from '../shared/use-failure';
import { CREATE_CHALLENGE_TRACES } from '../traces';
import {
  CreateChallengeDocument,
  IndividualChallengePoliciesDocument,
} from './documents.generated';
import { StepName, toInput } from './form';
import { useWizardText } from './step-pieces';
import { defaultEventParams } from './tracking';
import { useChallengeForm } from './use-challenge-form';

const { CREATE_CHALLENGE, CREATE_CHALLENGE_SCREEN, CREATE_CHALLENGE_SUCCESS_SCREEN } =
  CREATE_CHALLENGE_TRACES;

type Props = ScreenProps<'CreateChallenge'>;

function Loading() {
  return (
    <SafeAreaView>
      <Header />
      <Box {...waiting()} p="medium" pt="xxsmall" gap="large">
        <Box flexDirection="row" gap="xxxsmall">
          {[1, 2, 3].map((bar) => (
            <Skeleton key={bar} flex={1} height={4} />
          ))}
        </Box>
        <Skeleton type="text" variant="h3" width={240} />
        {[1, 2, 3].map((field) => (
          <Box key={field} gap="xxsmall">
            <Skeleton type="text" variant="body2" width={96} />
            <Skeleton height={52} />
          </Box>
        ))}
        <Skeleton type="circular" width={48} alignSelf="flex-end" />
      </Box>
    </SafeAreaView>
  );
}

function Stepper({ steps, index }: { steps: readonly { key: string }[]; index: number }) {
  const text = useWizardText();
  // The bars are read out as one progress bar that counts from 1: at index 1 of 4 steps the value
  // is 2, and the bars at places 0 and 1 are opaque while the other two are faded.
  return (
    <Box
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text('progress', { step: index + 1, total: steps.length })}
      aria-valuemin={0}
      aria-valuenow={index + 1}
      aria-valuemax={steps.length}
      flexDirection="row"
      gap="xxxsmall"
    >
      {steps.map(({ key }, place) => (
        <Box
          key={key}
          flex={1}
          height={4}
          bRadius="circle"
          bg="primary"
          opacity={place <= index ? 1 : 0.2}
        />
      ))}
    </Box>
  );
}

function Wizard({
  route,
  navigation,
  policyUrl,
  onLayout,
}: Props & { policyUrl?: string; onLayout: () => void }) {
  const text = useWizardText();
  const showFailure = useShowFailure();
  const [index, setIndex] = useState(0);
  const { formData, change, settings, steps, step, isValidForm } = useChallengeForm(index);
  const [send, { loading: isCreating }] = useMutation(CreateChallengeDocument);
  const isChoosingType = step.key === StepName.TYPE_SELECTION;

  useScreenStep(step.key);
  // Depends on the key alone, so typing in a step doesn't send the page view again, while coming
  // back to a step does.
  useEffect(() => {
    trackEvent('PV_create_challenge', { ...defaultEventParams, step: step.key });
  }, [step.key]);

  function back() {
    // create() would still replace the screen when its answer arrives, so the wizard stays put
    // while the request runs.
    if (isCreating) return;
    // Undoes one thing per press. At index 0 a chosen type is cleared first, which brings the type
    // selection back; without one the wizard is left, for the profile after a deep link and
    // otherwise for the previous screen.
    if (index > 0) setIndex(index - 1);
    else if (formData.type) change({ type: undefined });
    else if (route.params?.deeplink) leaveForProfile(navigation);
    else navigation.goBack();
  }

  function next() {
    trackEvent('create_challenge_next_step', { ...defaultEventParams, step_number: index + 1 });
    setIndex(index + 1);
  }

  async function create() {
    const input = toInput(formData, settings);
    trackEvent('create_new_challenge', {
      ...defaultEventParams,
      step: StepName.CONFIRMATION,
      start_date: input.startDate,
      end_date: input.endDate,
      is_private: input.isPrivate,
    });
    PerformanceTraces.startTracing(CREATE_CHALLENGE);
    const { data, error } = await send({ variables: { input } });
    const created = data?.createChallenge;
    // A request that brings no data and a result of another type both end here, since neither has
    // a challengeId to go on with.
    if (created?.__typename !== 'CreateChallengeSuccess') {
      // The wizard stays open, so that nothing typed is lost.
      return showFailure({ error, traces: [CREATE_CHALLENGE] });
    }
    stopTraceOn(CREATE_CHALLENGE, 'onCompleted');
    // Started before the navigation, so that the opening of the success screen is included; that
    // screen takes up the same trace name.
    PerformanceTraces.startTracing(CREATE_CHALLENGE_SUCCESS_SCREEN);
    navigation.replace('CreateChallengeSuccess', { challengeId: created.challengeId });
  }

  // The button gives way to the loading one while the mutation runs, so a second press can't
  // create a second challenge.
  const createButton = isCreating ? (
    <LoadingButton />
  ) : (
    <Button full onPress={create}>
      {text('cta')}
    </Button>
  );
  const nextButton = (
    <Button.Icon
      primary={isValidForm}
      icon={icons.ArrowRight}
      alignSelf="flex-end"
      accessibilityLabel={text('next')}
      disabled={!isValidForm}
      onPress={next}
    />
  );

  // The key remounts the scroll view when the step changes, so a new step starts at the top and
  // without local state of the one before. The type selection has no button below it, because
  // picking a type is what moves on.
  return (
    <SafeAreaView insets={{ bottom: true }}>
      <AboveKeyboard style={styles.fill}>
        <Header title={text(step.title)} onPress={back} />
        <ScrollView
          key={step.key}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
          onLayout={onLayout}
        >
          {!isChoosingType && <Stepper steps={steps} index={index} />}
          <step.Content {...{ formData, change, settings, policyUrl }} />
        </ScrollView>
        {!isChoosingType && (
          <Box ph="medium" pv="small">
            {step.key === StepName.CONFIRMATION ? createButton : nextButton}
          </Box>
        )}
      </AboveKeyboard>
    </SafeAreaView>
  );
}

function CreateChallenge(props: Props) {
  const textsOf = useFailureTexts();
  // Handed on to the wizard's scroll view and not to Loading, so a layout of the skeleton doesn't
  // reach the trace.
  const onLayout = useScreenTrace(CREATE_CHALLENGE_SCREEN);
  const terms = useQuery(IndividualChallengePoliciesDocument);
  const { data, loading, error } = terms;
  const hasFailed = Boolean(error);
  useWhen(hasFailed, () => stopTraceOn(CREATE_CHALLENGE_SCREEN, 'onError'));
  useFailedScreen(hasFailed, terms, () => textsOf({ error }));

  // Data wins over loading and error. With neither data nor loading nothing is rendered here, and
  // the failure is left to useFailedScreen.
  if (!data) return loading ? <Loading /> : null;
  const policies = data.individualChallengePolicies;
  const policyUrl =
    policies?.__typename === 'IndividualChallengePoliciesSuccess' ? policies.url : undefined;
  return <Wizard {...props} {...{ policyUrl, onLayout }} />;
}

export default asChallengeScreen(CreateChallenge);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { padding: 20, paddingTop: 8, gap: 24 },
});
