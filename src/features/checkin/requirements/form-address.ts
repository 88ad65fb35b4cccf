interface Form {
  formUrl?: string | null;
  partnerLegacyId?: string | null;
  kestovaId?: string | null;
}

/** The partner's form, told who fills it in and for which of its gyms. */
export function formAddressOf({ formUrl, partnerLegacyId, kestovaId }: Form): string {
  if (!formUrl) return '';
  const base = formUrl.replace(/\/$/, '');
  const member = encodeURIComponent(kestovaId ?? '');
  const gym = encodeURIComponent(partnerLegacyId ?? '');
  return `${base}${base.includes('?') ? '&' : '?'}kestova_id=${member}&gym_id=${gym}`;
}
