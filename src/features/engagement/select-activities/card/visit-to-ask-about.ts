/**
 * Picks the first booking entry that is finished, complete and not yet answered. The entries
 * arrive with nullable fields and leave as an `AskedVisit` whose four strings are non-empty, so
 * callers need no further checks.
 */
type Maybe<T> = T | null | undefined;

export interface BookingEntry {
  status?: Maybe<string>;
  uniqueAttendanceIdentifier?: Maybe<string>;
  partner?: Maybe<{ id?: Maybe<string>; name?: Maybe<string> }>;
  information?: Maybe<{
    partner?: Maybe<{ id?: Maybe<string>; title?: Maybe<string> }>;
    product?: Maybe<{ id?: Maybe<string> }>;
  }>;
}

export interface AskedVisit {
  partnerName: string;
  partnerId: string;
  productId: string;
  transactionalId: string;
}

/**
 * An entry with another status, or with none, is passed over.
 */
const FINISHED = ['COMPLETED', 'WALKIN_SUCCESS'];

export function visitToAskAbout(
  entries: readonly Maybe<BookingEntry>[],
  answered: readonly string[],
): AskedVisit | undefined {
  for (const entry of entries) {
    if (!entry || !FINISHED.includes(entry.status ?? '')) continue;
    const { partner, information, uniqueAttendanceIdentifier: transactionalId } = entry;
    // `??` falls back on null and undefined alone. An empty `partner.name` does not give way to
    // the title, and the entry is dropped below.
    const partnerName = partner?.name ?? information?.partner?.title;
    const partnerId = partner?.id ?? information?.partner?.id;
    const productId = information?.product?.id;
    if (!partnerName || !partnerId || !productId || !transactionalId) continue;
    // The order of the entries decides: if t1 is answered and t2 is not, t2 is returned and later
    // entries are not looked at.
    if (answered.includes(transactionalId)) continue;
    return { partnerName, partnerId, productId, transactionalId };
  }
  return undefined;
}
