import { useRoute } from '@react-navigation/native';
import { toDate } from '@/shell/dates';
import { isRecord } from '@/shell/helpers';

/** Filters stand on several screens, and links fill these parameters: nothing is taken on trust. */
function useRouteParams() {
  const { params } = useRoute();
  return isRecord(params) ? params : undefined;
}

/** None where the plans on offer lack it: its pill would have nothing to show, nor a way to clear it. */
export function useRoutePlanId(offered: readonly { id: string }[]): string | undefined {
  const planId = useRouteParams()?.planId;
  return offered.find(({ id }) => id === planId)?.id;
}

export function useRouteDate() {
  const date = useRouteParams()?.date;
  return isDates(date) ? date : undefined;
}

const isDates = (value: unknown): value is { startDate: string; endDate: string } =>
  isRecord(value) &&
  [value.startDate, value.endDate].every((date) => typeof date === 'string' && toDate(date));
