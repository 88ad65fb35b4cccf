/*
 * Shows the greeting above the sections, with a skeleton until the bookings have either arrived or
 * failed.
 */
import { Box, Skeleton, Text, waiting } from '@/design-system/kit';
import { useUser } from '@/session/user-provider';
import { useTranslation } from '@/shell/i18n';
import type { BookingData } from '../bookings/use-bookings';
import { titleKey } from './title-key';

const TitleLoading = () => (
  <Skeleton type="text" width={200} mv="xxxsmall" testID="title-loading" {...waiting()} />
);

interface Props {
  data: BookingData | undefined;
  haveBookingsFailed: boolean;
}

/**
 * Data wins over a failure, so bookings that are already there keep their title. With a failure
 * and no data, the empty list leads titleKey to "ready_to_checkin".
 */
export function TitleContainer({ data, haveBookingsFailed }: Props) {
  const { t } = useTranslation('attendance');
  const { user } = useUser();
  return (
    <Box ph="medium" pt="xxsmall" pb="medium">
      {data || haveBookingsFailed ? (
        <Text.Display4 accessibilityRole="header">
          {t(titleKey(data?.attendanceCheckinBooking ?? []), { user_name: user?.firstName ?? '' })}
        </Text.Display4>
      ) : (
        <TitleLoading />
      )}
    </Box>
  );
}
