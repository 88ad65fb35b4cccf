/*
 * Renders the coloured message boxes of the challenge page and the sync feedback strip. Notice is
 * the common frame; the other components choose its look, mostly from the details, and put their
 * text inside. UserData collects those about the user's own result and decides whether they appear
 * at all. ShareHealthData also acts: its button leads through the platform's permission steps.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { MarkedText } from '@/components/challenge';
import { Box, type BoxProps, Button, Text } from '@/design-system/kit';
import {
  type SyncDataFeedbackRecord,
  useActivityPermission,
  useHealthDataPermission,
  useHealthPermissionAlert,
} from '@/features/health-data';
import { os } from '@/platform/os';
import { fieldsOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { openGoogleFitDownload, useIsGoogleFitMissing } from '../join/google-fit-download';
import { NamedIcon } from '../shared/pieces';
import { ChallengeStatusValues, ChallengeTypeValues, toVariant } from '../vocabulary';
import { type ChallengeDetails, checkIfIsChallengeWithHealthPermission } from './details';

const NOTICE = 'challenge_page.user_data.notice';

interface Look {
  icon?: string | null;
  variant?: string | null;
}

function Notice({ look, children, ...box }: BoxProps & { look: Look; children: ReactNode }) {
  // The mood becomes part of a colour token, so a variant that toVariant doesn't resolve must
  // still give a usable name; "informative" fills that gap. The remaining box props are spread
  // after the defaults and can therefore override them.
  const mood = toVariant(look.variant) ?? 'informative';
  return (
    <Box
      flexDirection="row"
      gap="xsmall"
      p="small"
      bRadius="small"
      bg={`feedback.${mood}.light`}
      {...box}
    >
      <NamedIcon name={look.icon} size="medium" fill="secondary" />
      <Box flex={1} gap="xxsmall">
        {children}
      </Box>
    </Box>
  );
}

/** Replaces emoji codes such as "U+1F389" by the emoji. */
const withEmojis = (text: string) =>
  text.replace(/u\+([\da-f]+)/gi, (written, digits: string) => {
    // The digits are hexadecimal: "1F389" becomes 127881. Unicode ends at 0x10FFFF and
    // String.fromCodePoint throws a RangeError above it, so a code such as "U+110000" stays in the
    // text as written.
    const point = Number.parseInt(digits, 16);
    return point <= 0x10ffff ? String.fromCodePoint(point) : written;
  });

export function TimezoneNotice({ data }: { data: Look | null }) {
  const { t } = useTranslation('challenge');
  // useConfig stands first so that the hook runs on each render. Testing data before it would skip
  // the hook whenever data is null and break React's hook order.
  if (!useConfig('enableTimezoneNotice') || !data) return null;
  return (
    <Notice look={data} mh="medium" mb="medium">
      <Text.Body2>{t('challenge_page.timezone_banner')}</Text.Body2>
    </Notice>
  );
}

function SyncDataNotice({
  details: { syncDataNotice, status, metric },
}: {
  details: ChallengeDetails;
}) {
  const { t } = useTranslation('challenge');
  // UserData renders this component without a check of its own and relies on this exit when there
  // is no sync notice.
  if (!syncDataNotice) return null;
  const { message } = syncDataNotice;
  const linkTexts = message?.linkTexts ?? [];
  // The text depends on whether the user already takes part: "ongoing" for participants,
  // "early_join" for other statuses and for a missing one. The metric completes the key, so each
  // metric needs a translation under both kinds.
  const kind = status?.value === ChallengeStatusValues.PARTICIPATING ? 'ongoing' : 'early_join';
  return (
    <Notice look={syncDataNotice} accessibilityRole="alert">
      <MarkedText as={Text.Body2} linkTexts={linkTexts}>
        {t(
          `${NOTICE}.sync_data.${kind}.${metric}`,
          linkTexts.length ? fieldsOf(message?.label?.params) : {},
        )}
      </MarkedText>
    </Notice>
  );
}

function ShareHealthData({ look, metric }: { look: Look; metric: string }) {
  const { t } = useTranslation('challenge');
  const navigation = useNavigation();
  const isGoogleFitMissing = useIsGoogleFitMissing();
  const obtainActivityPermission = useActivityPermission('ChallengePage');
  const askPermission = useHealthDataPermission({ eventParams: { label: 'challenges' } });
  const { renderAlert } = useHealthPermissionAlert();

  // On Android the order matters: first Google Fit must be installed, then the activity permission
  // granted, and only then is the health permission asked for. A missing app leads to its
  // download, a refusal to the alert, and both end the attempt. Other platforms ask at once and
  // pass no metric.
  async function share() {
    if (os !== 'android') askPermission();
    else if (await isGoogleFitMissing()) openGoogleFitDownload(navigation, metric);
    else if (await obtainActivityPermission()) askPermission(metric);
    else renderAlert();
  }

  return (
    <Notice look={look} testID="share-health-data-notice">
      <Text.Body2>{withEmojis(t(`${NOTICE}.share_health_data.${metric}.label`))}</Text.Body2>
      <Button.Link small secondary alignSelf="flex-start" onPress={share}>
        <Text.Body2 bold style={{ textDecorationLine: 'underline' }}>
          {t(`${NOTICE}.share_health_data.action`)}
        </Text.Body2>
      </Button.Link>
    </Notice>
  );
}

/** Tells a participant why their result doesn't count yet, or that they have reached the goal. */
export function UserData({
  details,
  sharingData,
}: {
  details: ChallengeDetails;
  sharingData: boolean;
}) {
  const { t } = useTranslation('challenge');
  const { pendingApprovalNotice: pending, syncDataNotice, type } = details;
  // Set just when the user isn't sharing data and the challenge lists a permission for this
  // platform; otherwise the share notice is left out.
  const notSharing =
    !sharingData && checkIfIsChallengeWithHealthPermission(details)
      ? details.healthDataPermissions?.notSharingDataNotice
      : undefined;
  const isGoalReached = Boolean(details.userData?.notice);
  // While an action is offered, these notices stay hidden unless an approval is pending. A pending
  // approval lets the others through as well.
  if (details.action && !pending) return null;
  // Without this exit an empty box would still take up its bottom padding.
  if (!pending && !syncDataNotice && !notSharing && !isGoalReached) return null;

  return (
    <Box ph="medium" pb="medium" gap="xsmall">
      {pending && (
        <Notice look={pending} accessibilityRole="alert">
          <Text.Body2>{t(`${NOTICE}.pending_approval`)}</Text.Body2>
        </Notice>
      )}
      <SyncDataNotice details={details} />
      {notSharing && <ShareHealthData look={notSharing} metric={details.metric} />}
      {isGoalReached && (
        <Notice
          look={{ icon: 'CheckedFull', variant: 'success' }}
          testID="success-notice-container"
        >
          <Text.Body2>
            {withEmojis(
              t(`${NOTICE}.goal_reached.${type === ChallengeTypeValues.GROUP ? '' : 'solo.'}label`),
            )}
          </Text.Body2>
        </Notice>
      )}
    </Box>
  );
}

export function SyncDataFeedback({
  syncDataFeedback,
}: {
  syncDataFeedback?: SyncDataFeedbackRecord;
}) {
  // Missing feedback leaves no strip. When it appears or changes, aria-live "polite" lets a screen
  // reader finish speaking before it announces the text.
  if (!syncDataFeedback) return null;
  const { icon, title, titleColor } = syncDataFeedback;
  return (
    <Box
      testID="sync-data-feedback"
      aria-live="polite"
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="xxsmall"
      ph="medium"
      pv="xxsmall"
      bg="clearNew"
    >
      {icon}
      <Text.Overline bold color={titleColor} flexShrink={1}>
        {title}
      </Text.Overline>
    </Box>
  );
}
