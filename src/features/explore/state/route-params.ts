import { useRoute } from '@react-navigation/native';
import { isRecord } from '@/shell/helpers';

/** Filters stand on several screens, and links fill these parameters: nothing is taken on trust. */
function useRouteParams() {
  const { params } = useRoute();
  return isRecord(params) ? params : undefined;
}

export function useRoutePlanId(): string | undefined {
  const planId = useRouteParams()?.planId;
  return planId ? String(planId) : undefined;
}

export function useRouteDate() {
  const date = useRouteParams()?.date;
  return isDates(date) ? date : undefined;
}

const isDates = (value: unknown): value is { startDate: string; endDate: string } =>
  isRecord(value) && typeof value.startDate === 'string' && typeof value.endDate === 'string';
