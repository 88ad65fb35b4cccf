import type { Task } from '@/components/hooks';

/**
 * For a check-in's `refetchQueries`: when its screen has closed before the answer, the check-in tab is
 * in front again and has asked for its tickets too early.
 */
export const ticketsAfter = (task: Task) => () =>
  task.isSameSession() && !task.isInFront() ? ['attendanceCheckinBooking'] : [];
