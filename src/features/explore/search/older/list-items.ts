import { formatNumber } from '@/shell/numbers';
import type { RecentSearchRecord } from '../recent-searches';
import type { Completion, CompletionAnswer } from '../service/completions';

const ROW_KINDS = ['recent', 'facility_entity', 'pt_entity', 'app_entity'] as const;

export type LiveKind = Exclude<(typeof ROW_KINDS)[number], 'recent'>;

/** The kind of a row; without a type it is a suggested text. */
export const rowKindOf = ({ type }: Completion) =>
  [type].flat().flatMap((each) => ROW_KINDS.filter((kind) => kind === each))[0];

/** A typed text is always offered itself, so that the list is never empty. */
export function getAutoCompleteItems(
  answer: CompletionAnswer | undefined,
  recents: readonly RecentSearchRecord[],
  inputText: string,
): readonly Completion[] {
  if (!inputText.trim()) return recents;
  return [...(answer?.completions ?? []), { content: inputText }];
}

export function formatDistance({ value, unit }: { value: number; unit: string }) {
  const digits = unit === 'km' || unit === 'mi' ? 1 : 0;
  const options = { minimumFractionDigits: digits, maximumFractionDigits: digits };
  return `${formatNumber(value, options)} ${unit}`;
}
