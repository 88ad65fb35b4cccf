/*
 * Renders one request to join with its date and, beside it, the two decision buttons, a spinner or
 * the outcome. A press runs `decide`, which sends the matching mutation through `send` and hands
 * the result to the parent: `onStatusChange` on success, `onFailed` after the failure has been
 * shown. The outcome comes back as a prop, so the parent is the one that remembers it.
 */
import { useState } from 'react';
import { Spinner } from '@/components/animations';
import { Box, Button, Text } from '@/design-system/kit';
import { useMutation } from '@/session/graphql';
import { formatDate } from '@/shell/dates';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useShowFailure } from '../shared/use-failure';
import {
  AcceptJoinRequestDocument,
  DeleteJoinRequestDocument,
  type JoinRequestFragment,
} from './documents.generated';

export const requestsEventParams = {
  journey: 'challenges',
  step: 'profile',
  feature: 'challenge_join_requests',
  screen: 'challenge_join_requests',
  label: 'challenge_join_requests',
};

/**
 * The values double as translation keys under `challenge_page.manage_requests`, so a new one needs
 * a text of the same name.
 */
export type Outcome = 'approved' | 'declined';

interface Props {
  item: JoinRequestFragment;
  /**
   * Undefined until a decision on this request has succeeded.
   */
  outcome: Outcome | undefined;
  onStatusChange: (outcome: Outcome) => void;
  onFailed: () => void;
}

export function RequestItem({ item, outcome, onStatusChange, onFailed }: Props) {
  const { t } = useTranslation('challenge');
  const showFailure = useShowFailure();
  const [accept] = useMutation(AcceptJoinRequestDocument);
  const [refuse] = useMutation(DeleteJoinRequestDocument);
  const [isDeciding, setDeciding] = useState(false);
  // The mutations identify the person by the request's `eligibilityId`, which they take as
  // `userId`.
  const { challengeId, eligibilityId: userId } = item;
  const text = (key: string) => t(`challenge_page.manage_requests.${key}`);
  const name = item.userName ?? text('unknown_member');

  // Success is judged by the answer's `__typename`. An answer of another type, or none at all,
  // gives `isDone` false, even if `error` is empty.
  async function send(wanted: Outcome) {
    const request = { variables: { input: { challengeId, userId } } };
    if (wanted === 'approved') {
      const { data, error } = await accept(request);
      return { isDone: data?.acceptJoinRequest?.__typename === 'AcceptJoinRequestSuccess', error };
    }
    const { data, error } = await refuse(request);
    return { isDone: data?.deleteJoinRequest?.__typename === 'DeleteJoinRequestSuccess', error };
  }

  // `isDeciding` is not reset afterwards. On success the outcome takes the spinner's place, and on
  // failure the parent must drop the row, as `useJoinRequestsList` does by emptying its list; a
  // row that stayed mounted would keep spinning.
  async function decide(wanted: Outcome) {
    setDeciding(true);
    // The mutation is started first and awaited only after the event, so the event counts the
    // attempt whatever the answer turns out to be.
    const answer = send(wanted);
    const event = wanted === 'approved' ? 'approved_user_request' : 'denied_user_request';
    trackEvent(event, { ...requestsEventParams, challenge_id: challengeId, user_id: userId });
    const { isDone, error } = await answer;
    if (isDone) return onStatusChange(wanted);
    showFailure({ error });
    onFailed();
  }

  const buttons = (
    <>
      <Button.Outline
        isFinal
        small
        secondary
        alignSelf="center"
        accessibilityHint={name}
        onPress={() => decide('declined')}
      >
        {text('action.decline')}
      </Button.Outline>
      <Button
        isFinal
        small
        alignSelf="center"
        accessibilityHint={name}
        onPress={() => decide('approved')}
      >
        {text('action.approve')}
      </Button>
    </>
  );

  // The outcome is tested before `isDeciding`, which is still true after a success. `aria-live`
  // sits on the box that stays mounted, so that screen readers can announce the change inside it.
  return (
    <Box
      testID="join-request"
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      gap="xxsmall"
      pv="small"
      minHeight={72}
    >
      <Box flexGrow={1} flexShrink={1} flexBasis={120}>
        <Text.Body2 bold>{name}</Text.Body2>
        <Text.Caption color="text.secondary">{formatDate(item.createdAt, 'P')}</Text.Caption>
      </Box>
      <Box flexDirection="row" gap="xxsmall" aria-live="polite">
        {outcome && (
          <Text.Overline bold color={outcome === 'approved' ? 'hopeNew' : 'verve'}>
            {text(outcome)}
          </Text.Overline>
        )}
        {!outcome && (isDeciding ? <Spinner /> : buttons)}
      </Box>
    </Box>
  );
}
