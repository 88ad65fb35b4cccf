/*
 * Renders the footer button with which a member joins a challenge or asks to be let in, and a
 * policy text below it where one is configured. A press goes through `onPress`, which ignores
 * repeated presses, leads to the Google Fit download if that has to come first, and otherwise
 * sends one of two mutations. The result reaches the page through `onJoin` or `onUnsure`, while
 * local flags keep the button from being used again after a success.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { LoadingButton } from '@/components/buttons';
import { stopLoadingTrace, useTask } from '@/components/hooks';
import { createLinkFinder, HyperLink, openExternalUrl } from '@/components/links';
import { TranslationText } from '@/components/texts';
import { FooterBand } from '@/components/wrappers';
import { Button, Text } from '@/design-system/kit';
import { useMutation } from '@/session/graphql';
import { fieldsOf, PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import {
  type ChallengeDetails,
  checkIfIsChallengeWithHealthPermission,
  pageEventParams,
  trackerParamsOf,
} from '../page/details';
import { useShowFailure } from '../shared/use-failure';
import { ChallengeTraces } from '../traces';
import { toTranslationObject } from '../vocabulary';
import {
  CreateChallengeUraEligibilityDocument,
  JoinInChallengeDocument,
} from './documents.generated';
import { openGoogleFitDownload, useIsGoogleFitMissing } from './google-fit-download';

const { JOIN_CHALLENGE_ACTION } = ChallengeTraces;
/** Queries whose answers contain the member's challenges. */
const changes = ['eligibleChallenges', 'profilePerformance'];

const findWebLinks = createLinkFinder({ protocolRelative: false });

/**
 * `pageEventParams` is spread last, so its values win where both objects have the same name.
 */
const track = (name: string, details: ChallengeDetails) =>
  trackEvent(name, { ...trackerParamsOf(details), ...pageEventParams });

function Disclaimer({ details }: { details: ChallengeDetails }) {
  const { t } = useTranslation('challenge');
  const isShown = useConfig('challengePolicies');
  const { label, linkTexts } = details.action?.disclaimer ?? {};
  // The text needs both the configuration switch and a label key from the server; if either is
  // missing, nothing is rendered.
  if (!isShown || !label?.key) return null;

  return (
    <HyperLink
      as={Text.Caption}
      color="text.secondary"
      textAlign="center"
      linkify={findWebLinks}
      linkStyle={{ fontWeight: '700', textDecorationLine: 'underline' }}
      linkText={(url) => {
        // The link is looked up by its exact URL, so an entry that differs even by a trailing
        // slash is not found and the result is undefined.
        const key = linkTexts?.find((text) => text.url === url)?.label?.key;
        return key && t(key);
      }}
      onPress={(url) => {
        track('challenge_policies_link', details);
        openExternalUrl(url, { shouldStopIfNotSupported: true });
      }}
    >
      {t(label.key, fieldsOf(label.params))}
    </HyperLink>
  );
}

interface Props {
  challengeId: string;
  details: ChallengeDetails;
  onJoin: () => void;
  /** Called when the server may have done what was asked, but the member got no answer. */
  onUnsure: () => void;
}

/** The button to join a challenge, or to ask its owner for that. */
export function Action({ challengeId, details, onJoin, onUnsure }: Props) {
  const { action, allowedFeatures, eligibilityId, metric } = details;
  const navigation = useNavigation();
  const showFailure = useShowFailure();
  const isGoogleFitMissing = useIsGoogleFitMissing();
  const [join, joining] = useMutation(JoinInChallengeDocument, { changes });
  const [ask, asking] = useMutation(CreateChallengeUraEligibilityDocument, { changes });
  const [isLocked, setIsLocked] = useState(!action?.enabled);
  /** The page leaves this button out once it has heard of the join, which may take several tries. */
  const [hasJoined, setHasJoined] = useState(false);
  // A ref takes effect at once, whereas the loading state of the mutations shows only after a
  // render, and not at all while Google Fit is being checked. Without it, a quick second press
  // would send the mutation twice.
  const isPressed = useRef(false);
  const begin = useTask();
  const mustAsk = allowedFeatures?.askToJoinCTA;
  const isPending = allowedFeatures?.pendingRequestCTA;

  // Neither result of `send` stops the trace in this component, so unmounting does, also when the
  // member leaves in the middle of a join.
  useEffect(() => () => stopLoadingTrace(JOIN_CHALLENGE_ACTION, true), []);

  // The two mutations report success differently: a join is done when `joinInChallenge` holds
  // anything, while a request to the owner must come back as the success type.
  async function send() {
    if (!mustAsk) {
      const variables = { challengeId, eligibilityId };
      const { data, error } = await join({ variables });
      return { isDone: Boolean(data?.joinInChallenge), error };
    }
    const { data, error } = await ask({ variables: { input: { challengeId } } });
    const answer = data?.createChallengeURAEligibility;
    return { isDone: answer?.__typename === 'CreateChallengeURAEligibilitySuccess', error };
  }

  async function onPress() {
    if (isPressed.current) return;
    isPressed.current = true;
    const task = begin();
    PerformanceTraces.startTracing(JOIN_CHALLENGE_ACTION);
    track('join_challenges', details);
    // The check comes before `send`, so nothing reaches the server while Google Fit is missing.
    // The press mark is cleared at the end, which leaves the button usable for another try after
    // the download.
    if (checkIfIsChallengeWithHealthPermission(details) && (await isGoogleFitMissing())) {
      openGoogleFitDownload(navigation, metric);
      stopLoadingTrace(JOIN_CHALLENGE_ACTION, false);
    } else {
      const { isDone, error } = await send();
      // A success that is no longer wanted falls through to the second branch. There `onUnsure`
      // still runs if the session is the same, but no failure is shown, because that needs
      // `isWanted()` as well.
      if (isDone && task.isWanted()) {
        onJoin();
        // A request to the owner leaves the button visible but disabled. A join replaces it with
        // the loading button until the page removes it.
        if (mustAsk) setIsLocked(true);
        else setHasJoined(true);
      } else if (task.isSameSession()) {
        onUnsure();
        if (task.isWanted()) showFailure({ error });
      }
    }
    isPressed.current = false;
  }

  // Used for both a pending request and one still to be made, with pending taking precedence. A
  // plain join shows the server's own label instead.
  const ownLabel = toTranslationObject(
    `challenge_page.${isPending ? 'pending' : 'request'}_approval.cta`,
  );
  return (
    <FooterBand>
      {joining.loading || asking.loading || hasJoined ? (
        <LoadingButton />
      ) : (
        <TranslationText
          as={Button}
          full
          testID="join-challenge"
          namespace="challenge"
          label={isPending || mustAsk ? ownLabel : action?.label}
          disabled={isLocked || isPending || (!mustAsk && !action?.enabled)}
          onPress={onPress}
        />
      )}
      <Disclaimer details={details} />
    </FooterBand>
  );
}
