export interface RoutePlan {
  id: string;
  title?: string | null;
  price?: unknown;
}

/** Reads the plan of a route, which may be an id or a record. */
export function toRoutePlan(plan: unknown): RoutePlan | undefined {
  if (typeof plan === 'string') return plan ? { id: plan } : undefined;
  if (typeof plan !== 'object' || plan === null || !('id' in plan) || !plan.id) return undefined;
  return { ...plan, id: String(plan.id) };
}
