interface Form {
  formUrl?: string | null;
  partnerLegacyId?: string | null;
  kestovaId?: string | null;
}

/** The address of the partner's form, with the ids of the member and the gym. */
export function formAddressOf({ formUrl, partnerLegacyId, kestovaId }: Form): string {
  if (!formUrl) return '';
  const base = formUrl.replace(/\/$/, '');
  const member = encodeURIComponent(kestovaId ?? '');
  const gym = encodeURIComponent(partnerLegacyId ?? '');
  return `${base}${base.includes('?') ? '&' : '?'}kestova_id=${member}&gym_id=${gym}`;
}
