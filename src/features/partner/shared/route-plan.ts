export interface RoutePlan {
  id: string;
  title?: string | null;
  price?: unknown;
}

/** A route names a plan by its id or by a record, which may hold more than is read here. */
export function toRoutePlan(plan: unknown): RoutePlan | undefined {
  if (typeof plan === 'string') return plan ? { id: plan } : undefined;
  if (typeof plan !== 'object' || plan === null || !('id' in plan) || !plan.id) return undefined;
  return { ...plan, id: String(plan.id) };
}
