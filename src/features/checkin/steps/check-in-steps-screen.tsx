import { BottomSheetHost } from '@/components/sheets';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { STORE_REVIEW_FLOW, StoreReviewBottomSheetExperiment } from '@/features/engagement';
import type { ScreenProps } from '@/navigation/routes';
import { useTranslation } from '@/shell/i18n';
import { ConfirmedAnimation } from '../confirmed/confirmed-animation';
import { useCheckIn } from '../state/context';
import { CheckInContextProvider } from '../state/provider';
import { CancellationModal } from './cancellation-modal';
import { ContentContainer } from './content-container';
import { HeaderContainer } from './header';

function CheckInStoreReviewModal() {
  const { state } = useCheckIn().screenState;
  return (
    <StoreReviewBottomSheetExperiment
      flow={STORE_REVIEW_FLOW.CHECK_IN}
      canRequest={state === 'CONFIRMED'}
    />
  );
}

/** A check-in from the request to its confirmation. */
function CheckInSteps({ route }: ScreenProps<'CheckInSteps'>) {
  // Loads the texts of all steps at once, because there may be no connection later.
  useTranslation(['walkin', 'attendance', 'booking', 'explore_ux']);
  const { uniqueAttendanceIdentifier, partner } = route.params;

  return (
    <CheckInContextProvider
      // The key resets the screen when a reminder opens another check-in on it.
      key={[uniqueAttendanceIdentifier, partner?.id, partner?.product?.id].join()}
      hasUniqueAttendanceIdentifier={Boolean(uniqueAttendanceIdentifier)}
    >
      <BottomSheetHost>
        <HeaderContainer>
          <ContentContainer />
        </HeaderContainer>
        <ConfirmedAnimation />
        <CancellationModal />
        <CheckInStoreReviewModal />
      </BottomSheetHost>
    </CheckInContextProvider>
  );
}

export default withNivraRebrandV3Theme(CheckInSteps);
