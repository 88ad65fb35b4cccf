/*
 * Draws the button that activates a partner app and opens the link the server gives for it. A
 * press goes through handleSuspendedAccount, which receives the texts for a suspended account and
 * onActive as the way on. From there a link already received is used again, or a new one is
 * requested with the activation key. Problems end in the failure screen, and the outcome is
 * reported with the tracker parameters from the context.
 */
import { use } from 'react';
import { LoadingButton } from '@/components/buttons';
import { feedbackErrorType, useFailureScreen } from '@/components/feedback';
import { useOpenExternalUrl } from '@/components/links';
import { FooterBand } from '@/components/wrappers';
import { Button } from '@/design-system/kit';
import { useUserAccount } from '@/features/plans';
import { useLazyQuery } from '@/session/graphql';
import { fieldsOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { AppTrackerContext } from '../tracking';
import { useFailureContent } from '../use-failure-content';
import { AppActivationLinkDocument } from './documents.generated';

interface ActivateButtonProps {
  eligibilityType: string;
  /**
   * Drawn only if given. The label's key is translated with its params, and 'activate' is the text
   * without a key.
   */
  button?: { enabled: boolean; label: { key: string; params?: unknown } } | null;
  activationKey?: string | null;
  slug: string;
  origin?: string;
}

/** Opens the partner's own sign-up page outside the app. */
export function ActivateButton({
  eligibilityType,
  button,
  activationKey,
  slug,
  origin,
}: ActivateButtonProps) {
  const { t } = useTranslation(['partner_apps', 'code_cross'], { nsMode: 'fallback' });
  const trackerParams = use(AppTrackerContext);
  const showFailure = useFailureScreen();
  const contentOf = useFailureContent();
  const { handleSuspendedAccount } = useUserAccount({ origin: 'partner-app-activation' });
  const openExternalUrl = useOpenExternalUrl({
    sentryEnabledToggleConfig: 'enableAppPageUrlLogToSentry',
    shouldStopIfNotSupported: useConfig('enableAppPageActivationUrlStopIfCantOpenUrl'),
  });

  // Called without an argument when no request failed but there is no link either; the content
  // then has to do without an error.
  const fail = (failure?: unknown) =>
    showFailure((ways) => contentOf(failure, ways), { error: failure });

  // The answer stays out of Apollo's cache, but the hook keeps it in data while mounted, which is
  // where onActive finds the link on a later press.
  const [askForLink, { data, loading, error }] = useLazyQuery(AppActivationLinkDocument, {
    fetchPolicy: 'no-cache',
    onError(failure) {
      const errorType = feedbackErrorType({ error: failure }).trackEvent?.name;
      trackEvent('app_activate_status', { ...trackerParams, status: false, error_type: errorType });
      fail(failure);
    },
  });

  /** Without a link if there is none, or if the member has left meanwhile. */
  const findLink = (key: string): Promise<string | undefined> =>
    new Promise((resolve) => {
      // A promise keeps its first resolution. If onCompleted delivers a link, the undefined that
      // follows has no effect; if onCompleted isn't called, that undefined ends the wait, which
      // would otherwise last forever.
      askForLink({
        variables: { activationKey: key, origin },
        onCompleted({ appActivationLink: found }) {
          // An answer without a url is no error to Apollo, so onError doesn't run and the failure
          // screen is opened from here.
          if (!found?.url) fail();
          resolve(found?.url ?? undefined);
        },
      }).then(() => resolve(undefined));
    });

  async function onActive() {
    const known = data?.appActivationLink?.url;
    // Either a string or a promise of one. A promise is truthy, so the check below catches only
    // the case with neither a known link nor an activation key; a request that finds nothing is
    // dealt with in findLink.
    const link = known ?? (activationKey ? findLink(activationKey) : undefined);
    if (!link) return fail();
    // Gets the link while it may still be pending, so opening begins with the press and not after
    // the answer.
    void openExternalUrl(link);
    // Success is reported only once a link has been found. A failed request is reported with a
    // false status in onError.
    if (await link) trackEvent('app_activate_status', { ...trackerParams, status: true });
  }

  function activate() {
    if (slug === 'dorven') trackEvent('app_activate_selected_dorven');
    trackEvent('app_activate_selected', trackerParams);
    handleSuspendedAccount({
      title: t('pay_now.suspended_order.title'),
      description:
        eligibilityType === 'FAMILY_MEMBER'
          ? t('pay_now.suspended_order.description.family_member')
          : t('pay_now.suspended_order.description.associate'),
      onActive,
    });
  }

  if (!button || error) return null;
  // While the link is being requested a loading button takes the place of the real one, so it
  // can't be pressed twice. A disabled button has no accessibility label of its own, which leaves
  // screen readers with its visible text.
  return (
    <FooterBand>
      {loading ? (
        <LoadingButton />
      ) : (
        <Button
          full
          testID="app-activate-button"
          disabled={!button.enabled}
          accessibilityLabel={button.enabled ? t('accessibility.activate_button.label') : undefined}
          accessibilityHint={t('accessibility.activate_button.hint')}
          onPress={activate}
        >
          {t(button.label?.key ?? 'activate', fieldsOf(button.label?.params))}
        </Button>
      )}
    </FooterBand>
  );
}
