/*
 * Loads one challenge and decides what happens when it can't be shown. A setting picks one of two
 * queries, and `recordOf` brings their answers to one record, which is either the details or a
 * refusal. Fresh details go to the `onDetails` callback, while the same record drives the returned
 * state. If there are no details once loading is over, the page either closes silently or shows a
 * message, never both.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import { useFailedScreen } from '@/components/feedback';
import { useAutoRefresh, useWhenInFront } from '@/components/hooks';
import { byFlow, firstErrorExtensions, useQuery } from '@/session/graphql';
import { fieldsOf } from '@/shell/helpers';
import { useConfig } from '@/store';
import { useChallengeTrace } from '../shared/use-challenge-trace';
import { useFailureTexts } from '../shared/use-failure';
import { ChallengeTraces } from '../traces';
import type { ChallengeDetails } from './details';
import {
  ChallengeDetailsDocument,
  type ChallengeDetailsQuery,
  type ChallengeDetailsQueryVariables,
  ChallengeDetailsV2Document,
  type ChallengeDetailsV2Query,
} from './documents.generated';

/**
 * Each query fills only its own root field, so both are optional here.
 */
type Answer = Partial<ChallengeDetailsQuery & ChallengeDetailsV2Query>;
type Document = TypedDocumentNode<Answer, ChallengeDetailsQueryVariables>;

const GET_CHALLENGE_DETAILS = byFlow<Document>(ChallengeDetailsDocument);
const GET_CHALLENGE_DETAILS_V2 = byFlow<Document>(ChallengeDetailsV2Document);

/** The page closes without a message on these status codes. */
const CLIENT_HTTP_NOT_HANDLED_ERROR_CODES = { BAD_REQUEST: 400, NOT_FOUND: 404 };

/**
 * The refusal for missing eligibility gets its own texts. Any other exception, even an unknown
 * one, ends up at `errors.challenge_unavailable.title` and its siblings.
 */
function businessExceptionTranslations(exception: string) {
  const isNotEligible = exception === 'USER_WITHOUT_KESTOVA_ELIGIBILITY';
  const base = `errors.${isNotEligible ? 'user_without_eligibility' : 'challenge_unavailable'}`;
  return { title: `${base}.title`, description: `${base}.description`, buttonLabel: `${base}.cta` };
}

const recordOf = (data: Answer | undefined) => data?.challengeDetailsV2 ?? data?.challengeDetails;

/** Loads the challenge. If that fails, a message says so. */
export function useChallengeDetails(
  challengeId: string,
  origin: string,
  onDetails: (details: ChallengeDetails) => void,
) {
  const navigation = useNavigation();
  const textsOf = useFailureTexts();
  const documentFor = useConfig('challengeDetailsV2')
    ? GET_CHALLENGE_DETAILS_V2
    : GET_CHALLENGE_DETAILS;
  const enableManageParticipantsRequests = useConfig('enableManageParticipantsRequests');

  // The origin is part of the flow name. Because of `notifyOnNetworkStatusChange`, `loading` is
  // true again during a refetch, which takes back `hasFailed` while a retry runs.
  const challenge = useQuery(documentFor(`challenges-${origin}`), {
    variables: { challengeId, settings: { enableManageParticipantsRequests } },
    notifyOnNetworkStatusChange: true,
    onCompleted(answer) {
      const record = recordOf(answer);
      if (record?.__typename === 'ChallengeDetails') onDetails(record);
    },
  });
  useAutoRefresh(challenge);
  const { data, loading, error, refetch } = challenge;
  useChallengeTrace({ trace: ChallengeTraces.CHALLENGE, loading });

  const record = recordOf(data);
  const details: ChallengeDetails | undefined =
    record?.__typename === 'ChallengeDetails' ? record : undefined;

  // A refusal counts as a failure too, although it comes without an `error`. Details that are
  // still held keep a failed refresh from replacing the page.
  const hasFailed = !details && !loading;
  const { status } = fieldsOf(firstErrorExtensions(error)?.response);
  // The status may be a number or a string: '404' becomes 404 and matches. Without a status,
  // `Number(undefined)` is NaN, which matches neither code, so the message appears.
  const isLeft = Object.values(CLIENT_HTTP_NOT_HANDLED_ERROR_CODES).includes(Number(status));
  useWhenInFront(hasFailed && isLeft, () => navigation.goBack());
  useFailedScreen(hasFailed && !isLeft, challenge, ({ leave }) => {
    // Only a refusal with an exception gets special texts and a button that leaves. Everything
    // else takes the general texts for `error`.
    const exception = record?.__typename === 'ChallengeDetailsFail' && record.exception;
    if (!exception) return textsOf({ error });
    const texts = businessExceptionTranslations(exception);
    return { ...textsOf({ error, texts }), onButtonPress: () => leave() };
  });

  return { details, loading, refetch, refresh: challenge.refresh };
}
