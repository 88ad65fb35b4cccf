import { useConfig } from '@/store';

const withExclusivePartners = ['contractual'];
const withoutExclusivePartners: string[] = [];

export const getIncludeFilters = (flags: { enableExploreExclusivePartners: boolean }) =>
  flags.enableExploreExclusivePartners ? withExclusivePartners : withoutExclusivePartners;

/** Which optional filters explore asks for. The list stays the same object until it changes. */
export function useExploreFiltersConfigOld() {
  const enableExploreExclusivePartners = useConfig('enableExclusivePartners');
  return { includeFilters: getIncludeFilters({ enableExploreExclusivePartners }) };
}
