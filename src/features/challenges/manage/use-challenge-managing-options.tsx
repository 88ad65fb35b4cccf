/*
 * Builds what the owner of a challenge needs to manage it: the icons for the header, the menu
 * sheet with export and delete, and a function that renews the join requests. Each option needs
 * both a remote setting and the challenge's own permission. The caller must put the icons in the
 * header and render the sheets, because the menu icon opens its sheet through a ref. From the menu
 * the way leads to the export sheet or to the delete screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { HeaderIconConfig } from '@/components/headers';
import { DynamicBottomSheetModal, type DynamicBottomSheetModalHandle } from '@/components/sheets';
import { type IconDrawing, icons } from '@/design-system/assets';
import { Box, Icon, List, Text } from '@/design-system/kit';
import { useQuery } from '@/session/graphql';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { ListChallengeRequestsDocument } from '../join-requests/documents.generated';
import type { AllowedFeatures } from '../page/details';
import {
  DELETE_CHALLENGE_TRACES,
  EXPORT_LEADERBOARD_TRACES,
  JOIN_REQUESTS_TRACING,
} from '../traces';
import { trackManager } from './tracking';
import { useChallengeExportLeaderboard } from './use-challenge-export-leaderboard';

/**
 * The testID and onPress aren't named here but reach the list item through the rest of the props.
 */
function OptionItem({
  icon,
  label,
  ...row
}: {
  testID: string;
  icon: IconDrawing;
  label: string;
  onPress: () => void;
}) {
  return (
    <List.Item
      {...row}
      accessibilityRole="button"
      divided={false}
      flexDirection="row"
      alignItems="center"
      justifyContent="flex-start"
      gap="small"
      p="medium"
    >
      <Icon as={icon} size="medium" />
      <Text.Body2 bold numberOfLines={1}>
        {label}
      </Text.Body2>
    </List.Item>
  );
}

function useJoinRequestsIcon(challengeId: string, allowedFeatures: AllowedFeatures) {
  const { t } = useTranslation('challenge');
  const navigation = useNavigation();
  // The hook must stand to the left of &&. On the right it would be skipped whenever the
  // permission is missing, and the order of hooks would change between renders. The same holds for
  // the options further down.
  const isManaged =
    useConfig('enableManageParticipantsRequests') && allowedFeatures?.manageRequests;
  // Only an undefined offset becomes 0. The limit is completed with || in the query, so there a
  // limit of 0 turns into 10 as well.
  const { requests_limit: limit, requests_offset: offset = 0 } = useConfig(
    'manageParticipantsSettings',
  );
  // Without the right to manage requests the query is skipped. Otherwise cached requests may
  // appear first, and later fetches go to the network, so that the badge doesn't rest on old data.
  const { data, loading, refetch } = useQuery(ListChallengeRequestsDocument, {
    variables: { input: { challengeId, offset, limit: limit || 10 } },
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'network-only',
    skip: !isManaged,
  });
  // The check is needed because Apollo's refetch sends the request even for a skipped query.
  const refetchJoinRequests = () => {
    if (isManaged) refetch();
  };

  const requests = data?.listChallengeRequests;
  // No icon appears while loading or after a failure. The empty array lets the caller spread the
  // result without a check.
  if (!isManaged || loading || requests?.__typename !== 'ListChallengeRequestsSuccess') {
    return { requestsIcons: [], refetchJoinRequests };
  }
  // Decides both the badge and the spoken label, so a screen reader also tells that requests are
  // waiting.
  const isAnyWaiting = Boolean(requests.requests?.length);
  const icon: HeaderIconConfig = {
    id: 'join-requests',
    icon: icons.NotificationOff,
    bgColor: 'transparent',
    notificationBadge: isAnyWaiting,
    accessibilityLabel: t(`challenge_page.manage_requests.${isAnyWaiting ? 'waiting' : 'title'}`),
    // The next screen receives the loaded requests together with the function to renew them, so a
    // change made there can reach this badge.
    onPress() {
      trackManager('open_challenge_join_requests', challengeId);
      PerformanceTraces.startTracing(JOIN_REQUESTS_TRACING.CHALLENGE_JOIN_REQUESTS_SCREEN);
      navigation.navigate('ChallengeJoinRequests', { challengeId, requests, refetchJoinRequests });
    },
  };
  return { requestsIcons: [icon], refetchJoinRequests };
}

/** The owner's options, as far as the challenge and the remote settings allow them. */
export function useChallengeManagingOptions(challengeId: string, allowedFeatures: AllowedFeatures) {
  const { t } = useTranslation('challenge');
  const navigation = useNavigation();
  // The export hook checks the same setting for its sheet, so the sheet exists whenever this
  // option is shown.
  const canExport = useConfig('exportLeaderboard') && allowedFeatures?.exportLeaderboard;
  const canDelete =
    useConfig('deleteIndividualDrivenChallenges') && allowedFeatures?.deleteChallenge;
  const { requestsIcons, refetchJoinRequests } = useJoinRequestsIcon(challengeId, allowedFeatures);
  const { exportSheet, verifyExportLeaderboard } = useChallengeExportLeaderboard(challengeId);
  const sheet = useRef<DynamicBottomSheetModalHandle>(null);
  const close = () => sheet.current?.dismissModal();

  function openMenu() {
    trackManager('open_challenge_manager', challengeId);
    sheet.current?.presentModal();
  }

  // The menu closes before the export sheet opens. The screen's trace must start before
  // verifyExportLeaderboard, which ends it.
  function onExport() {
    trackManager('export_leaderboard_selected', challengeId);
    close();
    PerformanceTraces.startTracing(EXPORT_LEADERBOARD_TRACES.EXPORT_LEADERBOARD_SCREEN);
    verifyExportLeaderboard();
  }

  // Starts the trace under the name that the delete screen gives to its own screen trace, and does
  // so before navigating.
  function onDelete() {
    trackManager('delete_challenge_selected', challengeId);
    close();
    PerformanceTraces.startTracing(DELETE_CHALLENGE_TRACES.DELETE_CHALLENGE_SCREEN);
    navigation.navigate('DeleteChallenge', { challengeId });
  }

  // One permitted option is enough for the menu; without any, both its icon and the sheets are
  // left out.
  const hasOptions = canExport || canDelete;
  const menuIcon: HeaderIconConfig = {
    id: 'challenge-menu',
    icon: icons.MenuMore,
    bgColor: 'transparent',
    accessibilityLabel: t('challenge_page.manage'),
    onPress: openMenu,
  };

  // The icon for join requests doesn't depend on the menu and shows without it too; if both are
  // there, the menu comes last. The export sheet stands beside the menu's sheet and not inside it,
  // so it stays mounted when the menu closes.
  return {
    navigationHeaderIcons: {
      rightIcons: hasOptions ? [...requestsIcons, menuIcon] : requestsIcons,
    },
    challengeJoinRequestsRefetch: refetchJoinRequests,
    sheets: hasOptions && (
      <>
        <DynamicBottomSheetModal ref={sheet} testID="challengeOptionsBottomSheet" onDismiss={close}>
          <Box
            testID="challengeOptionsBottomSheetList"
            onLayout={() => trackManager('PV_challenge_manager_bottom_sheet', challengeId)}
          >
            {canExport && (
              <OptionItem
                testID="exportLeaderboardOption"
                icon={icons.MailUnread}
                label={t('challenge_page.export_leaderboard.bottomsheet.cta')}
                onPress={onExport}
              />
            )}
            {canDelete && (
              <OptionItem
                testID="deleteChallengeOption"
                icon={icons.Trash}
                label={t('challenge_page.delete_challenge.bottomsheet.cta')}
                onPress={onDelete}
              />
            )}
          </Box>
        </DynamicBottomSheetModal>
        {exportSheet}
      </>
    ),
  };
}
